import { useNavigation } from '@react-navigation/native';
import { useRef, type ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { isCorvik3 } from '@/device/products';
import { cameraAction, photosAction } from '@/screens/shared/pictureActions';
import { useClose } from '@/screens/shared/useClose';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { useParams } from '@/screens/shared/useParams';
import { resetWatchface, setWatchfaceShowImg } from '@/services/faces/design/designActions';
import { hasContent, recordOf, type SavedDesign } from '@/services/faces/design/savedDesigns';
import {
  globalStyles,
  i18n,
  Icon,
  mixin,
  NavigationButtons,
  SafeAreaView,
  screenStyles,
  themes,
  Touchable,
  useAlert,
  type IconName,
} from '@/ui';
import { measureComponent } from '@/ui/measureComponent';
import { WatchPreview, type WatchPreviewHandle } from '../preview/WatchPreview';
import { WatchFacePageHeader } from '../WatchFacePageHeader';

export interface WFShowParams {
  deviceType: string;
  /** Takes the new design; `done` closes the page. */
  callback: (record: SavedDesign, done: () => void) => void;
}

/** The entry that was pressed, and where it stands: the next page draws it in the same place. */
export interface PressedEntry {
  element: ReactElement;
  top: number;
  left: number;
}

const photoSize = { width: 720, height: 720, cropperCircleOverlay: true };

/** The design in the making, and the ways to change it. */
export function WFShowPage() {
  const { deviceType = '', callback } = useParams<'WFShow'>();
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const goBack = useClose();
  const { alert } = useAlert();
  const preview = useRef<WatchPreviewHandle>(null);
  const oneAtATime = useOneAtATime('service');

  function choosePhoto() {
    const take = ({ path }: { path: string }) => {
      if (navigation.getState()?.routes.at(-1)?.name === 'SelectPic') navigation.goBack();
      return setWatchfaceShowImg({ uri: path });
    };
    const onCamera = async () =>
      (await iosPermissions.cameraIOS()) && dispatch(cameraAction(photoSize, take));
    const onPhoto = async () =>
      (await iosPermissions.photoLibraryIOS()) && dispatch(photosAction(photoSize, take));
    dispatch(navigateAction('SelectPic', { params: { onCamera, onPhoto } }));
  }

  function chooseWallpaper(entry: PressedEntry) {
    const take = (wallpaper: number) => dispatch(setWatchfaceShowImg({ wallpaper }));
    dispatch(navigateAction('WFWallpapers', { params: { ...entry, callback: take } }));
  }

  function editWidgets(entry: PressedEntry) {
    dispatch(resetWatchface());
    dispatch(navigateAction('WFWidgets', { params: { ...entry, deviceType } }));
  }

  async function save() {
    if (!navigation.isFocused()) return;
    const design = store.getState().cache.watchface$1;
    if (!hasContent(design)) return alert({ labels: [i18n.t('chooseOneWidget')], confirm: true });
    const capture = isCorvik3(deviceType) ? 'takeSnapshotCorvik3' : 'takeSnapshot';
    const pictures = await preview.current?.[capture]().catch(() => undefined);
    if (pictures) callback?.(recordOf(design, deviceType, pictures), goBack);
  }

  return (
    <SafeAreaView style={globalStyles.container}>
      <WatchFacePageHeader onPress={goBack} />
      <View style={styles.content}>
        <WatchPreview
          ref={preview}
          onlyShow
          injectWatch="watchface$1"
          deviceType={deviceType}
          width={Math.round(0.75 * screenStyles.width)}
          pointerEvents="none"
        />
        <View style={styles.entries}>
          <Entry icon="wfphoto" label={i18n.t('PHOTO')} onPress={choosePhoto} />
          <Entry icon="wfpicture" label={i18n.t('WALLPAPERS')} isLow onPress={chooseWallpaper} />
          <Entry icon="wfwidgets" label={i18n.t('WIDGETS')} onPress={editWidgets} />
        </View>
        <NavigationButtons prev confirm onCancel={goBack} onOK={() => oneAtATime(save)} />
      </View>
    </SafeAreaView>
  );
}

interface EntryProps {
  icon: IconName;
  label: string;
  isLow?: boolean;
  onPress: (entry: PressedEntry) => void;
}

function Entry({ icon, label, isLow, onPress }: EntryProps) {
  const view = useRef<View>(null);
  const element = (
    <View style={styles.entry}>
      <Icon name={icon} size={mixin.zoom(46)} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
  async function press() {
    if (!view.current) return;
    const [, , , , left, top] = await measureComponent(view.current);
    onPress({ element, top, left });
  }
  return (
    <View ref={view} collapsable={false} style={isLow && styles.low}>
      <Touchable onPress={press}>{element}</Touchable>
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  entries: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    height: 0.14 * screenStyles.height,
    paddingHorizontal: zoom(10),
  },
  low: { alignSelf: 'flex-end' },
  entry: { alignItems: 'center', gap: zoom(4), width: zoom(100) },
  label: {
    ...mixin.mediumFont(themes.fontSize.verySmall),
    lineHeight: zoom(16),
    textAlign: 'center',
  },
});
