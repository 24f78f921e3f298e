import { StyleSheet, View } from 'react-native';
import { appleAuthAction } from '@/services/account/signIn/appleAuthAction';
import { facebookAuthAction } from '@/services/account/signIn/facebookAuthAction';
import { googleAuthAction } from '@/services/account/signIn/googleAuthAction';
import { IOSAuthCenter } from '@/services/account/signIn/IOSAuthCenter';
import { twitterAuthAction } from '@/services/account/signIn/twitterAuthAction';
import { Icon, mixin, Touchable } from '@/ui';

const services = [
  { name: 'Twitter', icon: 'twitter', enter: twitterAuthAction },
  { name: 'Facebook', icon: 'facebook', enter: facebookAuthAction },
  { name: 'Google', icon: 'google', enter: googleAuthAction },
  { name: 'Apple', icon: 'ButtonApple', enter: appleAuthAction },
] as const;

/** Signs in or up with one of the services. */
export type Enter = (typeof services)[number]['enter'];

interface SocialButtonsProps {
  /** From one button to the next. */
  pitch: number;
  onPress: (enter: Enter) => void;
}

const { zoom } = mixin;

/** The sign-in services that this phone can open. */
export function SocialButtons({ pitch, onPress }: SocialButtonsProps) {
  const offered = services.filter(
    ({ name }) => name !== 'Apple' || IOSAuthCenter.isCurrentSupportAppleSignIn(),
  );
  return (
    <View style={styles.row}>
      {offered.map(({ name, icon, enter }) => (
        <View key={name} style={{ width: pitch, alignItems: 'center' }}>
          <Touchable accessibilityLabel={name} onPress={() => onPress(enter)} style={styles.button}>
            <Icon name={icon} size={zoom(24)} />
          </Touchable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: zoom(48),
    height: zoom(48),
    borderRadius: zoom(24),
    backgroundColor: '#f1f3f6',
  },
});
