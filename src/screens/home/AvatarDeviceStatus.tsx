/*
 * Draws the avatar and, unless hidden, the status of the linked device below it. Everything comes
 * from the store's local state, and a press on the status opens the device's settings. The same
 * component serves pages for the watch and for the earbuds, so a linked device counts only if it
 * is of the page's kind.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { loginPictures } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { isOryne } from '@/device/products';
import { Avatar } from '@/ui';
import { DeviceStatus } from './watchState/DeviceStatus';
import { heights } from './header/heights';
import { WatchNotice } from './watchState/WatchNotice';

interface AvatarDeviceStatusProps extends ViewProps {
  /**
   * Leaves out the notice too, as that is a child of the status.
   */
  hiddenDevice?: boolean;
  isForEarBuds?: boolean;
}

/** Whose day this is, and the device that counts it. Whatever else it is given belongs to the avatar's view. */
export function AvatarDeviceStatus({
  hiddenDevice = false,
  isForEarBuds = false,
  style,
  ...rest
}: AvatarDeviceStatusProps) {
  const dispatch = useDispatch<AppDispatch>();
  // Separate selectors return stored values rather than a new object, so unrelated changes in the
  // store cause no new drawing.
  const avatar = useSelector(({ local }: RootState) => local.profile.avatar);
  const battery = useSelector(({ local }: RootState) => local.battery);
  const { type = '', isConnect = false } = useSelector(({ local }: RootState) => local.device);
  // Comparing the two booleans covers both kinds of page: a linked watch on an earbuds page gives
  // false === true, so the status is drawn as not enabled.
  const isThere = isConnect && type !== '' && isOryne(type) === isForEarBuds;
  // The caller's style comes last and wins over the centring. The notice appears only where a
  // watch is expected and none is linked.
  return (
    <View style={styles.block}>
      <View testID="avatar" {...rest} style={[styles.avatar, style]}>
        <Avatar source={avatar || loginPictures.avatarSample} size={heights.avatar} />
      </View>
      {!hiddenDevice && (
        <DeviceStatus
          battery={battery}
          deviceType={type}
          isEnable={isThere}
          onPress={() =>
            dispatch(navigateAction('SettingDevice', { params: { isFromSetting: true } }))
          }
        >
          {!isThere && !isForEarBuds && <WatchNotice />}
        </DeviceStatus>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch' },
  avatar: { alignItems: 'center' },
});
