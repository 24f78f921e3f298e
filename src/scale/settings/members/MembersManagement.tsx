import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { returnAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useClose } from '@/screens/shared/useClose';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { AlertCardView, globalStyles, Icon, mixin, SafeAreaView, textStyles, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { OverAll } from '../pieces';
import { LARGE, MemberCircle } from './MemberCircle';
import { leaveScale, removeMember, type ScaleMemberEntry } from './membership';
import { RemoveProfileDialog } from './RemoveProfileDialog';
import { Slots } from './Slots';

/** The master takes people off the scale, or leaves it. */
export function MembersManagement() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const close = useClose();
  const [members, setMembers] = useState(useParams<'MembersManagement'>().members ?? []);
  const [asked, setAsked] = useState<ScaleMemberEntry>();
  const [newMaster, setNewMaster] = useState<ScaleMemberEntry>();
  const dismiss = () => setAsked(undefined);

  const onPressProfile = (member: ScaleMemberEntry) =>
    member.master && members.length > 1
      ? goOn('DeleteMaster', { members, newMaster, onHandedOver: setNewMaster })
      : setAsked(member);

  async function onRemoveOtherProfile(member: ScaleMemberEntry) {
    dismiss();
    if (await dispatch(removeMember(member.userIndex)))
      setMembers((all) => all.filter((one) => one !== member));
  }

  async function onRemoveMaster({ userIndex }: ScaleMemberEntry) {
    const hasLeft = await dispatch(leaveScale(userIndex));
    dismiss();
    if (!hasLeft) return;
    // Not to the operations on a scale, which would be those on another one now.
    dispatch(returnAction('IoTMain'));
  }

  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <View style={styles.header}>
        <Icon name="ioniconArrowBack" size={zoom(27)} onPress={close} />
        <Text role="heading" style={styles.title}>
          {i18n.t('deleteProfileTitle')}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.middle}>
        <Slots
          members={members}
          badgeOf={({ name, master }, at) => (
            <MemberCircle title={name} index={at} master={master} size={LARGE} />
          )}
          pressOf={(member) => () => onPressProfile(member)}
        />
      </ScrollView>
      {asked && !asked.master && (
        <RemoveProfileDialog
          title={asked.name}
          index={members.indexOf(asked)}
          question="removeOtherProfileAlert"
          onCancel={dismiss}
          onOK={() => void onRemoveOtherProfile(asked)}
        />
      )}
      {asked?.master && (
        <OverAll>
          <AlertCardView
            icon="warning"
            iconColor={themes.color.red}
            prev
            onCancel={dismiss}
            onOK={() => void onRemoveMaster(asked)}
          >
            <CentredText style={styles.question}>{i18n.t('deleteAdminAlert')}</CentredText>
          </AlertCardView>
        </OverAll>
      )}
    </SafeAreaView>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: zoom(12), padding: zoom(20) },
  title: { ...textStyles.titleNoBorder, lineHeight: zoom(22), flex: 1, marginRight: zoom(39) },
  middle: { paddingHorizontal: zoom(28), paddingVertical: zoom(48) },
  question: { ...mixin.regularFont(16), lineHeight: zoom(22), margin: 18 },
});
