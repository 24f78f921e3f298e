import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useWhenInFront } from '@/screens/shared/useGoOn';
import { Icon, mixin, SafeAreaView, themes, Toast, type IconName } from '@/ui';
import { ownStyles } from '../../onboardingStyles';

export interface CommonAlertPageParams {
  alertTitle: string;
  alertImage: IconName;
  /** Of the button that acts. */
  leftIcon: IconName;
  /** Of the button that closes. */
  rightIcon: IconName;
  /** Answers a text when it failed. */
  onDelete: () => Promise<string | void>;
}

/** What was done may take the page away by itself; if not, it closes after this. */
const CLOSES_AFTER = 8000;

/** Asks once more before something that can't be undone, and does it. */
export function CommonAlertPage() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ commonAlertPage: CommonAlertPageParams }>>();
  const { alertTitle, alertImage, leftIcon, rightIcon, onDelete } = params;
  const whenInFront = useWhenInFront();
  const [isBusy, setBusy] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);
  useBackKey(() => navigation.goBack());

  const act = async () => {
    setBusy(true);
    const failure = await onDelete().catch(() => i18n.t('Failed'));
    if (typeof failure === 'string') Toast.show(failure);
    whenInFront(() => {
      if (typeof failure === 'string') navigation.goBack();
      else closing.current = setTimeout(() => navigation.goBack(), CLOSES_AFTER);
    });
  };

  return (
    <SafeAreaView style={[ownStyles.fullContainer, styles.page]}>
      <Icon name={alertImage} size={zoom(150)} />
      <Text role="heading" style={styles.title}>{`  ${alertTitle}`}</Text>
      <View style={styles.buttons}>
        <Icon name={rightIcon} size={50} onPress={() => navigation.goBack()} />
        <Icon name={leftIcon} size={50} onPress={() => void act()} />
      </View>
      {isBusy && (
        <View style={styles.busy}>
          <ActivityIndicator size="large" color={themes.color.red} />
        </View>
      )}
    </SafeAreaView>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  title: {
    ...mixin.boldFont(20),
    lineHeight: zoom(28),
    marginTop: zoom(24),
    marginBottom: zoom(48),
    marginHorizontal: zoom(32),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: zoom(56) },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: zoom(110),
    backgroundColor: '#ffffffaa',
  },
});
