import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { sideTab } from '@/screens/settings/sideTab';
import { FormPage, formStyles, LinkRow } from '@/screens/shared/form';
import { useGoOn } from '@/screens/shared/useGoOn';
import { Icon, mixin, themes, Touchable } from '@/ui';
import { MemberCircle } from '../members/MemberCircle';
import { leaveScale, leaveTopics, type ScaleMemberEntry } from '../members/membership';
import { RemoveProfileDialog } from '../members/RemoveProfileDialog';
import { ScalePicture } from '../pieces';
import { ScaleLocationRow } from './ScaleLocationRow';
import { useScales } from './useScales';

const { zoom } = mixin;

const badgeOf = ({ name, master, userIndex }: ScaleMemberEntry, position: number) => (
  <MemberCircle key={userIndex} title={name} index={position} master={master} />
);

function DeviceManagement() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const { macAddress, deviceName } = useSelector(({ iot }: RootState) => iot.tarvel.deviceInfo);
  const { isAdmin, scaleRoleInfo } = useSelector(({ iot }: RootState) => iot.tarvel.userInfo);
  const { ready, unfinished, members, isLoading, onRefresh, onSwitchScale } = useScales();
  const [leaver, setLeaver] = useState<{ member: ScaleMemberEntry; position: number }>();

  const [first, second] = [...ready, ...unfinished];
  const current = second && second.macAddress === macAddress ? second : first;
  const onAddPress = () => goOn('ScaleOperate', { numOfScales: ready.length });
  // That page keeps the list it is opened with, so the way to it is only there once the list is read.
  const onMembersPress = () => goOn('MembersManagement', { members });

  async function onRemoveProfile(userIndex: number) {
    if (await dispatch(leaveScale(userIndex))) dispatch(leaveTopics());
    onRefresh();
    setLeaver(undefined);
  }

  const badgeAmongMembers = (member: ScaleMemberEntry, position: number) =>
    member.userIndex === scaleRoleInfo.userIndex ? (
      <Touchable
        key={member.userIndex}
        accessibilityLabel={member.pseudonym || String(member.userIndex)}
        hitSlop={6}
        onPress={() => setLeaver({ member, position })}
      >
        {badgeOf(member, position)}
      </Touchable>
    ) : (
      badgeOf(member, position)
    );
  const spinner = isLoading && <ActivityIndicator color={themes.color.gray} />;
  const name = deviceName || i18n.t('tarvel');
  const fromSettings = { isFromSetting: true };

  return (
    <FormPage>
      <Touchable accessibilityLabel={name} style={formStyles.row} onPress={onAddPress}>
        <Text style={styles.title}>{name}</Text>
        <Icon name="ioniconAdd" size={zoom(35)} />
      </Touchable>
      <View style={styles.scales}>
        {(second ? [first, second] : [first]).map((scale, at) => (
          <Touchable
            key={at}
            accessibilityLabel={scale?.serialNumber || i18n.t('tarvel')}
            aria-selected={scale === current}
            onPress={onAddPress}
            onLongPress={() => scale && onSwitchScale(scale)}
          >
            <View style={scale !== current && styles.other}>
              <ScalePicture size={zoom(120)} />
              <Text style={styles.serial}>{scale?.serialNumber}</Text>
            </View>
          </Touchable>
        ))}
      </View>
      <Text style={[styles.title, styles.users]}>{i18n.t('Members')}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {isAdmin ? (
          <Touchable
            accessibilityLabel={i18n.t('Members')}
            aria-busy={isLoading}
            style={styles.badges}
            onPress={isLoading || members.length === 0 ? undefined : onMembersPress}
          >
            {spinner || members.map(badgeOf)}
          </Touchable>
        ) : (
          <View style={styles.badges}>
            {spinner || (!!scaleRoleInfo.userIndex && members.map(badgeAmongMembers))}
          </View>
        )}
      </ScrollView>
      {isAdmin && !!macAddress && !!scaleRoleInfo.userIndex && (
        <View style={styles.rows}>
          <LinkRow label={i18n.t('share')} onPress={() => goOn('InvitationHome', fromSettings)} />
          <LinkRow
            label={i18n.t('WifiSetup')}
            onPress={() =>
              goOn(hostOS() === 'ios' ? 'IOSWifiSetUp' : 'WifiSetupHome', fromSettings)
            }
          />
          <LinkRow
            label={i18n.t('ScreenSelection')}
            onPress={() => goOn('ScaleScreensCustiomization')}
          />
          <ScaleLocationRow />
        </View>
      )}
      {leaver && (
        <RemoveProfileDialog
          title={leaver.member.name}
          index={leaver.position}
          question="removeProfileAlert"
          onCancel={() => setLeaver(undefined)}
          onOK={() => void onRemoveProfile(leaver.member.userIndex)}
        />
      )}
    </FormPage>
  );
}

export const ScaleDeviceManagementPage = sideTab(DeviceManagement, () => ({
  tabBarIconName: 'pairedWatches',
  tabBarColor: '#01748E',
  tabBarLabel: i18n.t('DEVICE_MANAGEMENT'),
}));

const styles = StyleSheet.create({
  title: { ...mixin.boldFont(themes.fontSize.middle), lineHeight: zoom(22), flexShrink: 1 },
  scales: { flexDirection: 'row', justifyContent: 'space-around' },
  other: { opacity: 0.2 },
  serial: {
    ...mixin.regularFont(12),
    lineHeight: zoom(18),
    minHeight: zoom(18),
    fontStyle: 'italic',
    textAlign: 'center',
    opacity: 0.5,
  },
  users: { marginTop: zoom(16), textAlign: 'left' },
  badges: { flexDirection: 'row', alignItems: 'center', minWidth: 44, height: 44 },
  rows: { marginTop: 20 },
});
