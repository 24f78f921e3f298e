import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { i18n } from '@/i18n/i18n';
import { tarvelGetUsers } from '@/scale/services/client';
import { aboutScale } from '@/scale/services/state/aboutScale';
import { updateDeviceNameAction } from '@/scale/services/state/settings';
import { BorderedButton } from '@/scale/setup/BorderedButton';
import { Line, SetupPage } from '@/scale/setup/SetupPage';
import { ScaleLimitCard } from '@/screens/pairing/ScaleLimitCard';
import { useClose } from '@/screens/shared/useClose';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { globalStyles, Icon, mixin, NavigationButtons, themes, Touchable } from '@/ui';
import { TextCard } from '@/ui/alerts/askText';
import { isSmallWindow } from '@/ui/theme/scale';
import {
  leaveScale,
  leaveTopics,
  leaveUnfinishedScale,
  membersOf,
  type ScaleMemberEntry,
} from '../members/membership';
import { RemoveProfileDialog } from '../members/RemoveProfileDialog';
import { OverAll, ScalePicture } from '../pieces';
import { useReset } from './useReset';

const readMembers = (show: (members: ScaleMemberEntry[]) => void) =>
  aboutScale(async (dispatch, { accountId, mac }) => {
    const members = membersOf(await whileLoading(() => tarvelGetUsers(accountId, mac)));
    if (members) dispatch(() => show(members));
  });

/** What can be done with the current scale as a whole, and the way to another one. */
export function ScaleOperate() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const close = useClose();
  const { numOfScales = 0 } = useParams<'ScaleOperate'>();
  const { deviceName } = useSelector(({ iot }: RootState) => iot.tarvel.deviceInfo);
  const { isAdmin, scaleRoleInfo } = useSelector(({ iot }: RootState) => iot.tarvel.userInfo);
  const alias = useSelector(({ iot }: RootState) => iot.tarvel.extraProfile.pseudonym);
  const { userIndex, pseudonym } = scaleRoleInfo;
  /** Of a scale that knows them. */
  const isMaster = isAdmin && !!userIndex;
  const [shown, setShown] = useState<'rename' | 'leave' | 'leave unfinished' | 'limit'>();
  const [typed, setTyped] = useState(deviceName ?? '');
  const [resetCard, onReset] = useReset();
  const dismiss = () => setShown(undefined);

  function rename() {
    if (!typed.trim()) return;
    void dispatch(updateDeviceNameAction({ deviceName: typed }));
    dismiss();
  }

  function dissociate() {
    if (!isAdmin) return setShown('leave');
    void dispatch(
      readMembers((members) =>
        members.length > 0 ? goOn('MembersManagement', { members }) : setShown('leave unfinished'),
      ),
    );
  }

  async function deleteSelf(leave: ReturnType<typeof leaveScale>) {
    dismiss();
    if (!(await dispatch(leave))) return;
    if (userIndex) dispatch(leaveTopics());
    close();
  }

  const add = () => (numOfScales > 1 ? setShown('limit') : goOn('DeviceTypes', { numOfScales }));

  return (
    <View style={globalStyles.fullContainer}>
      <SetupPage
        title={deviceName || i18n.t('Tarvel')}
        buttons={<NavigationButtons prev onCancel={close} />}
      >
        <ScalePicture size={zoom(isSmallWindow ? 150 : 220)} />
        {(isAdmin || !!userIndex) && (
          <View style={styles.buttons}>
            {isMaster && (
              <BorderedButton title={i18n.t('RENAME')} onPress={() => setShown('rename')} />
            )}
            <BorderedButton title={i18n.t('DISSOCIATE')} onPress={dissociate} />
            {isMaster && <BorderedButton title={i18n.t('RESET') || 'RESET'} onPress={onReset} />}
          </View>
        )}
        <Touchable style={styles.add} onPress={add}>
          <Icon name="add" size={zoom(39)} color={themes.color.red} />
          <Line>{i18n.t('INSTALLANEWDEVICE')}</Line>
        </Touchable>
      </SetupPage>
      {shown === 'rename' && (
        <OverAll>
          <TextCard
            title={i18n.t('RENAME')}
            message=""
            cancel={i18n.t('cancel')}
            ok={i18n.t('confirm')}
            text={typed}
            onChange={setTyped}
            onCancel={dismiss}
            onOK={rename}
          />
        </OverAll>
      )}
      {shown === 'leave' && !!userIndex && (
        <RemoveProfileDialog
          title={(pseudonym || alias || '').slice(0, 2)}
          index={userIndex - 1}
          question="removeProfileAlert"
          onCancel={dismiss}
          onOK={() => void deleteSelf(leaveScale(userIndex))}
        />
      )}
      {shown === 'leave unfinished' && (
        <RemoveProfileDialog
          title={alias.slice(0, 2)}
          index={0}
          question="deleteAdminAlert"
          onCancel={dismiss}
          onOK={() => void deleteSelf(leaveUnfinishedScale())}
        />
      )}
      {shown === 'limit' && <ScaleLimitCard onOK={dismiss} />}
      {resetCard}
    </View>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  buttons: { gap: zoom(10) },
  add: { alignSelf: 'center', alignItems: 'center', gap: zoom(4) },
});
