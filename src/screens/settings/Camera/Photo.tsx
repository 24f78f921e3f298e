/*
 * Shows one picture over the whole screen and, when needSave is set, offers to store it in the
 * phone's library. Confirming runs save, which calls keep for the permission and the writing;
 * success closes the page, while failure brings the button back with a message.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { writeExtPermission } from '@/app/permissions/androidPrompts';
import { i18n } from '@/i18n/i18n';
import { hostInfo, hostOS } from '@/platform/host';
import { savePhoto } from '@/platform/pictures/photoLibrary';
import type { TakenPhoto } from '@/platform/views/PhotoCameraProps';
import { StatusBar } from '@/platform/views/StatusBar';
import { useParams } from '@/screens/shared/useParams';
import { Icon, mixin, themes, Toast } from '@/ui';
import { useClose } from '@/screens/shared/useClose';
import { CameraBar } from './CameraBar';

export interface PhotoParams {
  photo: TakenPhoto;
  /** It isn't in the phone's library yet. */
  needSave: boolean;
}

/** From Android 11 an app adds photos without asking. */
const ADDS_FREELY = 30;

/**
 * The permission is awaited first, so if that call rejects nothing is written and the error
 * reaches save. On Android, API level 29 still asks and 30 goes straight to saving.
 */
async function keep(uri: string): Promise<void> {
  if (hostOS() === 'android' && hostInfo().apiLevel < ADDS_FREELY) await writeExtPermission();
  await savePhoto(uri);
}

/** A photo as large as the screen. */
export function Photo() {
  const close = useClose();
  const isFocused = useIsFocused();
  const { photo, needSave } = useParams<'Photo'>();
  const [isSaving, setIsSaving] = useState(false);

  const save = (uri: string) => {
    // Swaps the confirm icon for a spinner, so the same photo can't be sent twice while the first
    // save runs.
    setIsSaving(true);
    // With both handlers in one then, the second answers only for keep. After success isSaving
    // stays true, which keeps the button away until the page has closed.
    keep(uri).then(close, () => {
      setIsSaving(false);
      Toast.show(i18n.t('errorSave'));
    });
  };

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Image source={{ uri: photo?.uri }} contentFit="cover" style={StyleSheet.absoluteFill} />
      <CameraBar edge="top">
        <Icon name="close" size={zoom(30)} color={white} onPress={close} />
      </CameraBar>
      {needSave && photo && (
        <CameraBar edge="bottom">
          {isSaving ? (
            <ActivityIndicator size="large" color={white} />
          ) : (
            <Icon name="confirm" size={zoom(56)} color={white} onPress={() => save(photo.uri)} />
          )}
        </CameraBar>
      )}
    </View>
  );
}

const { zoom } = mixin;
const { white, black } = themes.color;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: black } });
