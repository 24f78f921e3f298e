import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { AlertCardView, mixin, themes } from '@/ui';

/** Says, over its page, that an account has no more than two scales. */
export const ScaleLimitCard = ({ onOK }: { onOK: () => void }) => (
  <View style={StyleSheet.absoluteFill}>
    <AlertCardView icon="warning" iconColor={themes.color.red} onOK={onOK}>
      {i18n.t('maxScalesAlert').map((text) => (
        <Text key={text} style={styles.line}>
          {text}
        </Text>
      ))}
    </AlertCardView>
  </View>
);

const { small } = themes.fontSize;

const styles = StyleSheet.create({
  line: {
    ...mixin.regularFont(small),
    lineHeight: mixin.zoom(small + 6),
    marginTop: 14,
    marginHorizontal: 18,
    textAlign: 'center',
  },
});
