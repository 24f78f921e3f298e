/*
 * Runs a full-page camera and hands the resulting picture to the Photo screen. The on-screen
 * shutter and the signal from a connected watch both go through capture, which either takes the
 * photo at once or first mounts the countdown, whose end calls take. A picture picked from the
 * library skips the camera but ends in the same show call. The needSave flag sent along tells
 * Photo whether to offer saving.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { cameraPictures } from '@/app/config/pictures/settings';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { uuid } from '@/app/utils/numbers/random';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { isVirell } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { choosePicture } from '@/platform/pictures/choosePicture';
import { PhotoCamera } from '@/platform/views/PhotoCamera';
import type { Facing, PhotoCameraHandle } from '@/platform/views/PhotoCameraProps';
import { StatusBar } from '@/platform/views/StatusBar';
import { Icon, mixin, screenStyles, themes, Touchable } from '@/ui';
import { useClose } from '@/screens/shared/useClose';
import { CameraBar } from './CameraBar';
import type { PhotoParams } from './Photo';
import { ShutterCountdown } from './ShutterCountdown';

/**
 * Builds a new object on each call, so it has to be paired with shallowEqual; without that, every
 * store change would render the camera again.
 */
const watchOf = ({ local: { device } }: RootState) => ({
  type: device.type,
  isConnect: device.isConnect,
});

/** The phone's camera, released from the watch or from the screen. */
export function Camera() {
  const dispatch = useDispatch<AppDispatch>();
  const close = useClose();
  const isFocused = useIsFocused();
  const { type, isConnect } = useSelector(watchOf, shallowEqual);
  const camera = useRef<PhotoCameraHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [facing, setFacing] = useState<Facing>('back');
  const [isCounting, setIsCounting] = useState(false);

  const show = (params: PhotoParams) => {
    // The ref is empty once the preview is unmounted, so a photo or an album choice that arrives
    // after the page has gone opens nothing.
    if (camera.current) dispatch(navigateAction('Photo', { routeKey: uuid(), params }));
  };

  const take = async () => {
    // Unmounts the countdown before the shot, so the next one starts again from its full length.
    setIsCounting(false);
    const photo = await camera.current?.take();
    if (photo) show({ photo, needSave: true });
  };

  const capture = async () => {
    // A press or a watch signal that comes before the preview is ready is dropped, not queued.
    if (!isReady) return;
    // While the count is running this sets true again and changes nothing, so a second press
    // doesn't restart it.
    if (isVirell(type)) setIsCounting(true);
    else await take();
  };

  const openAlbum = async () => {
    const { width, height } = screenStyles;
    const whole = { width, height, cropping: false, cropperCircleOverlay: false };
    const chosen = await choosePicture('library', whole);
    // Anything but an object carries no picture, and the camera simply stays open.
    if (typeof chosen !== 'object') return;
    const photo = { uri: chosen.path, width: chosen.width, height: chosen.height };
    show({ photo, needSave: false });
  };

  // A link that ends takes the listener with it.
  const onShutter = useEffectEvent(capture);
  useEffect(() => {
    if (!isConnect) return;
    // Registered once per connection. Because onShutter is an effect event, it runs the latest
    // capture, so changes of isReady or type need no new registration.
    void ble.registerTakePhoto(() => onShutter());
    return () => ble.removeTakePhotoListener();
  }, [isConnect]);

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <PhotoCamera ref={camera} facing={facing} onReady={() => setIsReady(true)} />
      <CameraBar edge="top">
        <Icon name="close" size={zoom(30)} color={white} onPress={close} />
        <Text role="heading" style={styles.title}>
          {i18n.t('settingsLabel.camera')}
        </Text>
      </CameraBar>
      <CameraBar edge="bottom">
        <CameraButton name="album" onPress={() => void openAlbum().catch(noop)} />
        <CameraButton name="capture" size={72} onPress={() => void capture().catch(noop)} />
        <CameraButton name="turn" onPress={() => setFacing(facing === 'back' ? 'front' : 'back')} />
      </CameraBar>
      {isCounting && <ShutterCountdown onCoutdownFinished={() => void take().catch(noop)} />}
    </View>
  );
}

interface CameraButtonProps {
  name: keyof typeof cameraPictures;
  size?: number;
  onPress: () => void;
}

const CameraButton = ({ name, size = 52, onPress }: CameraButtonProps) => (
  <Touchable accessibilityLabel={i18n.t('cameraButtons')[name]} onPress={onPress}>
    <Image source={cameraPictures[name]} style={{ width: zoom(size), height: zoom(size) }} />
  </Touchable>
);

/**
 * The styles below call zoom while the module loads, so this must stay above them.
 */
const { zoom } = mixin;
const { white, black } = themes.color;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: black },
  title: { ...mixin.regularFont(18, white, 1), lineHeight: zoom(24) },
});
