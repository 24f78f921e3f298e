import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { returnAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { SetupPage } from '@/scale/setup/SetupPage';
import { useClose } from '@/screens/shared/useClose';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { useParams } from '@/screens/shared/useParams';
import { mixin, NavigationButtons, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { Badge, LARGE, type BadgeLook } from './MemberCircle';
import { handOverRole, leaveScale, leaveTopics, type ScaleMemberEntry } from './membership';
import { Slots } from './Slots';

const { black, red, white } = themes.color;

const looks = {
  master: { fill: '#808080', ink: '#C0C0C0' },
  member: { fill: white, ink: black, outline: black },
  chosen: { fill: red, ringed: true },
} satisfies Record<string, BadgeLook>;

export interface DeleteMasterParams {
  members: ScaleMemberEntry[];
  /** Who got the role at an earlier opening, whose leaving then failed. */
  newMaster: ScaleMemberEntry;
  onHandedOver: (newMaster: ScaleMemberEntry) => void;
}

/** The master names the next one, and then leaves the scale. */
export function DeleteMaster() {
  const dispatch = useDispatch<AppDispatch>();
  const close = useClose();
  const oneAtATime = useOneAtATime('service');
  const { members = [], newMaster, onHandedOver } = useParams<'DeleteMaster'>();
  const [heir, setHeir] = useState(newMaster);
  // From then on the role is no longer this person's to give: only the leaving is left.
  const [isHandedOver, setIsHandedOver] = useState(!!newMaster);

  const onOKPressed = () =>
    oneAtATime(async () => {
      const me = members.find(({ master }) => master);
      if (!heir || !me) return;
      if (!isHandedOver && !(await dispatch(handOverRole(heir.userIndex)))) return;
      setIsHandedOver(true);
      onHandedOver?.(heir);
      if (!(await dispatch(leaveScale(me.userIndex)))) return;
      dispatch(returnAction('IoTMain'));
      dispatch(leaveTopics());
    });

  const lookOf = (member: ScaleMemberEntry) =>
    member.master ? looks.master : looks[member === heir ? 'chosen' : 'member'];

  return (
    <SetupPage
      title={`${i18n.t('changeMasterMsg1')} ${i18n.t('changeMasterMsg2')}`}
      buttons={<NavigationButtons cancel confirm={!!heir} onCancel={close} onOK={onOKPressed} />}
    >
      <Slots
        members={members}
        badgeOf={(member) => <Badge title={member.name} size={LARGE} {...lookOf(member)} />}
        pressOf={(member) =>
          member.master || isHandedOver
            ? undefined
            : () => setHeir(member === heir ? undefined : member)
        }
      />
      <CentredText style={styles.question}>{heir && i18n.t('removeProfileAlert')}</CentredText>
    </SetupPage>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  // The badges stay where they are when it comes.
  question: {
    ...mixin.regularFont(18),
    lineHeight: zoom(24),
    minHeight: zoom(72),
  },
});
