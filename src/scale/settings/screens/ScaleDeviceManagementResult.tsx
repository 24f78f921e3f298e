import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { BorderedButton } from '@/scale/setup/BorderedButton';
import { Line } from '@/scale/setup/SetupPage';
import { useParams } from '@/screens/shared/useParams';
import { globalStyles, Icon, mixin, NavigationButtons, SafeAreaView, themes } from '@/ui';
import { ScalePicture } from '../pieces';

export interface Result {
  title: string;
  smallTitle: string;
  success: boolean;
}

/** How a change went. After a success the page that made it closes too. */
export function ScaleDeviceManagementResult() {
  const navigation = useNavigation();
  const { title = '', smallTitle, success } = useParams<'ScaleDeviceManagementResult'>();
  const back = (pages: number) => () => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.pop(pages));
  };
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <View style={styles.page}>
        <View style={styles.outcome}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Line>{smallTitle}</Line>
          <Icon
            name={success ? 'ioniconCheckmarkNoCircle' : 'ioniconCloseCircleOutline'}
            color={success ? '#448934' : '#d02423'}
            size={zoom(72)}
          />
        </View>
        <ScalePicture size={zoom(240)} />
        {success ? (
          <NavigationButtons confirm onOK={back(2)} />
        ) : (
          <BorderedButton title={i18n.t('Try_again')} onPress={back(1)} />
        )}
      </View>
    </SafeAreaView>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', padding: zoom(24) },
  outcome: { alignItems: 'center', gap: zoom(12) },
  title: {
    ...mixin.boldFont(themes.fontSize.large, themes.color.normalTextColor, 1),
    lineHeight: zoom(26),
    textAlign: 'center',
  },
});
