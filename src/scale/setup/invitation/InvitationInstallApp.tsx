import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { invitationPictures } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/buildSettings';
import { hostInfo } from '@/platform/host';
import { mixin } from '@/ui';
import { BackAndOn, Illustration, Line, SetupPage } from '../SetupPage';
import { CircleNumber } from '../CircleNumber';
import { QrCode } from './QrCode';
import { useInviting } from './useInviting';

function stores() {
  const { android, ios } = buildSettings().storeSite;
  const app = encodeURIComponent(hostInfo().bundleIdentifier);
  return [
    {
      name: 'Google Play',
      page: `${android}/store/apps/details?id=${app}`,
      badge: invitationPictures.googlePlay,
    },
    { name: 'App Store', page: ios, badge: invitationPictures.appStore },
  ];
}

/** Where the invited person gets the app. */
export function InvitationInstallAppPage() {
  const { open } = useInviting();
  return (
    <SetupPage
      title={i18n.t('inviteConnectionsTitle')}
      buttons={<BackAndOn next onOK={() => open('InvitationQrCode')} />}
    >
      <CircleNumber title="1" />
      <Line>{i18n.t('inviteInstallApp1')}</Line>
      <Line bold>{i18n.t('inviteInstallApp2')}</Line>
      <Illustration source={invitationPictures.phoneInHand} />
      <View style={styles.stores}>
        {stores().map(({ name, page, badge }) => (
          <View key={name} style={styles.store}>
            <View style={styles.frame}>
              <Image source={invitationPictures.codeFrame} style={StyleSheet.absoluteFill} />
              <QrCode text={page} size={zoom(130)} label={name} />
            </View>
            <Image source={badge} contentFit="contain" style={styles.badge} />
          </View>
        ))}
      </View>
    </SetupPage>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  stores: { flexDirection: 'row', justifyContent: 'space-between' },
  store: { alignItems: 'center', gap: zoom(6) },
  frame: { width: zoom(150), height: zoom(150), alignItems: 'center', justifyContent: 'center' },
  badge: { width: zoom(80), height: zoom(27) },
});
