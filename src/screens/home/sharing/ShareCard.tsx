import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { SnapshotPicture } from '@/platform/views/SnapshotPicture';
import { cameraAction, photosAction, shareBgAction } from '@/screens/shared/pictureActions';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { RefView } from '@/screens/shared/RefView';
import {
  i18n,
  Icon,
  Menu,
  MenuOption,
  MenuOptions,
  MenuTrigger,
  mixin,
  NavigationButtons,
  ProgressCircle,
  SafeAreaView,
  themes,
  Toast,
} from '@/ui';
import { shareAction } from './shareAction';

const { zoom } = mixin;
const { chartColor } = themes;
const SIDE = zoom(375);

const rings = [
  { value: 2300, unit: 'STEPS', icon: 'steps', color: chartColor.yellow, rate: 75 },
  { value: 13, unit: 'KM', icon: 'distance', color: chartColor.green, rate: 30 },
  { value: 20, unit: 'MIN', icon: 'clock', color: chartColor.mintGreen, rate: 50 },
  { value: 350, unit: 'KCAL', icon: 'calorie', color: chartColor.orange, rate: 25 },
] as const;

/** Four rings on a photo of the person's choice, to be shared as one picture. */
export function ShareCard() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const background = useSelector(({ cache }: RootState) => cache.shareBackground);
  const card = useRef<View>(null);
  const needsCopy = useRef(true);
  const run = useOneAtATime('service');
  useEffect(() => () => void dispatch(AppActions.cacheShareBackground(null)), [dispatch]);

  function share() {
    if (!background) return Toast.show(i18n.t('hasNotChoose'));
    run(shareAction(card.current, needsCopy.current));
    needsCopy.current = false;
  }
  return (
    <SafeAreaView style={styles.page}>
      <RefView ref={card} style={styles.card}>
        {background && <SnapshotPicture source={background.uri} style={StyleSheet.absoluteFill} />}
        <View style={styles.middle}>{!background && <BackgroundMenu />}</View>
        <View style={styles.rings}>
          {rings.map((ring) => (
            <ProgressCircle key={ring.unit} {...ring} radius={zoom(30)} strokeWidth={zoom(5)} />
          ))}
        </View>
      </RefView>
      <View style={styles.middle}>
        <NavigationButtons
          prev
          confirm
          onCancel={() => navigation.isFocused() && navigation.goBack()}
          onOK={share}
        />
      </View>
    </SafeAreaView>
  );
}

function BackgroundMenu() {
  const dispatch = useDispatch<AppDispatch>();
  const side = PixelRatio.getPixelSizeForLayoutSize(SIDE);
  const crop = { width: side, height: side };
  const choices = {
    // The camera of an iPhone stays shut for an app that never asked.
    takePhoto: async () =>
      (await iosPermissions.cameraIOS()) && dispatch(cameraAction(crop, shareBgAction)),
    chooseLibrary: () => dispatch(photosAction(crop, shareBgAction)),
  };
  return (
    <Menu placement="top">
      <MenuTrigger accessibilityLabel={i18n.t('chooseBackground')}>
        <Icon name="camera" size={30} color={themes.color.lightTextColor} style={styles.camera} />
      </MenuTrigger>
      <MenuOptions>
        {(['takePhoto', 'chooseLibrary'] as const).map((name) => (
          <MenuOption
            key={name}
            onSelect={() => void choices[name]().catch(() => Toast.show(i18n.t('errorCamera')))}
          >
            <Text style={styles.choice}>{i18n.t(name).join('\n')}</Text>
          </MenuOption>
        ))}
      </MenuOptions>
    </Menu>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: themes.color.pageBackgroundColor },
  card: { width: SIDE, height: SIDE, backgroundColor: themes.color.black },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  camera: { padding: 8 },
  rings: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: zoom(20) },
  choice: {
    ...mixin.mediumFont(14),
    lineHeight: zoom(18),
    paddingVertical: 6,
    textAlign: 'center',
  },
});
