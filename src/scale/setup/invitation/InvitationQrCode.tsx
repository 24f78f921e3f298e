import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { inviteUserAction } from '@/scale/services/state/invitations';
import { Waiting } from '@/screens/pairing/Waiting';
import { Icon, mixin, themes, Toast } from '@/ui';
import { BorderedButton } from '../BorderedButton';
import { BackAndOn, Line, SetupPage } from '../SetupPage';
import { CircleNumber } from '../CircleNumber';
import { QrCode } from './QrCode';
import { useInviting } from './useInviting';

const howToScan = [
  ['inviteQrText1', 'inviteQrText2', 'inviteQrText3'],
  ['inviteQrText4', 'inviteQrText5', 'inviteQrText6'],
] as const;

const linkOf = (token: string) => `rudiredadirerizevo://invitation?code=${token}&product=tarvel`;

/** An invitation works once, so only a code that the service has just given is shown. */
export function InvitationQrCodePage() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { finish } = useInviting();
  const [code, setCode] = useState<{ url?: string } | 'coming'>('coming');

  const generate = useCallback(
    () =>
      void dispatch(inviteUserAction())
        .catch(() => undefined)
        .then((token) => {
          setCode({ url: token && linkOf(token) });
          if (!token && navigation.isFocused()) Toast.show(i18n.t('Failed'));
        }),
    [dispatch, navigation],
  );
  useEffect(generate, [generate]);

  return (
    <SetupPage title={i18n.t('inviteConnectionsTitle')} buttons={<BackAndOn onOK={finish} />}>
      <CircleNumber title="2" />
      <View style={styles.instructions}>
        {howToScan.map(([who, ...how]) => (
          <View key={who} style={styles.instruction}>
            <Line bold>{i18n.t(who)}</Line>
            <Line style={styles.small}>{how.map((line) => i18n.t(line)).join(' ')}</Line>
          </View>
        ))}
      </View>
      <View style={styles.code}>
        {code === 'coming' ? (
          <Waiting />
        ) : code.url ? (
          <QrCode text={code.url} size={zoom(200)} label={i18n.t('invitationCode')} />
        ) : (
          <Icon name="warning" size={zoom(48)} color={themes.color.gray} />
        )}
      </View>
      <BorderedButton
        icon="evilIconsRefresh"
        title={i18n.t('generateNewQrCodeHint')}
        onPress={() => {
          setCode('coming');
          generate();
        }}
      />
      <Line style={styles.small}>{i18n.t('inviteQrHint5')}</Line>
    </SetupPage>
  );
}

const { zoom } = mixin;
const { verySmall } = themes.fontSize;

const styles = StyleSheet.create({
  instructions: { flexDirection: 'row', gap: zoom(12) },
  instruction: { flex: 1 },
  small: { fontSize: zoom(verySmall), lineHeight: zoom(verySmall + 4) },
  code: { alignItems: 'center', justifyContent: 'center', height: zoom(208) },
});
