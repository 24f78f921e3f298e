import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { scaleViewPictures } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { WearableEvent } from '@/device/link/WearableEvent';
import { i18n } from '@/i18n/i18n';
import { resetDeleteMode } from '@/services/pairing/deleteModes';
import { Icon, Touchable } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { FirmwareBanner } from './header/FirmwareBanner';
import { LastSync } from './header/LastSync';
import { RefreshSign } from './header/RefreshSign';
import { heights } from './header/heights';

const { zoom } = mixin;

/** The top of the home pages: the ways to the other products and to the settings, who this is, and what's new. */
export function HomeHeader({ isForEarBuds = false }: { isForEarBuds?: boolean }) {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const firstName = useSelector(({ local }: RootState) => local.profile.firstName);

  useEffect(() => {
    const subscription = WearableEvent.addListener('BluetoothStateEvent', (isOn) => {
      if (!isOn) dispatch(resetDeleteMode());
    });
    return () => subscription.remove();
  }, [dispatch]);

  return (
    <View>
      <View style={styles.buttons}>
        <Touchable
          accessibilityLabel={i18n.t('iotDevices')}
          hitSlop={2}
          style={styles.menu}
          onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        >
          <Image source={scaleViewPictures.drawerMenu} style={styles.menuPicture} />
        </Touchable>
        <RefreshSign />
        <View pointerEvents="none" style={styles.brand}>
          <Icon name="quillmor" size={zoom(30)} color={themes.color.red} />
        </View>
        <Icon
          name="set"
          accessibilityLabel={i18n.t('SETTING')}
          size={zoom(27)}
          style={styles.settings}
          color={themes.color.normalTextColor}
          onPress={() => dispatch(navigateAction(isForEarBuds ? 'SettingsEarBuds' : 'Settings'))}
        />
      </View>
      <View style={styles.about}>
        <Text numberOfLines={1} style={styles.name}>
          {firstName}
        </Text>
        <LastSync />
        <FirmwareBanner isForEarBuds={isForEarBuds} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    height: heights.buttons,
    paddingHorizontal: zoom(20),
  },
  menu: { width: 40, height: 40, justifyContent: 'center' },
  menuPicture: { width: zoom(25), height: zoom(25) },
  brand: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  settings: { marginLeft: 'auto' },
  about: { minHeight: heights.about },
  name: {
    ...mixin.mediumFont(18),
    lineHeight: zoom(24),
    minHeight: zoom(24),
    textAlign: 'center',
  },
});
