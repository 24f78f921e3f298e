/*
 * Lets a person replace their picture through a popup with two faces: first the camera and the
 * library as sources, then a preview with OK and CANCEL. A picked picture is dispatched with
 * avatarAction and read back from cache.avatar, while local state remembers that it was picked
 * here. OK hands it to onConfirm, and both buttons then clear the cache and the state.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { loginPictures } from '@/app/config/pictures/login';
import { AppActions } from '@/app/store/actions/AppActions';
import type { PickedPicture } from '@/app/store/types/cache';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import type { ChosenPicture } from '@/platform/phonePort';
import { Operation } from '@/screens/shared/form';
import { Popup } from '@/screens/shared/form/Popup';
import {
  avatarAction,
  avatarOptions,
  cameraAction,
  maySeePhotos,
  mayTakePhotos,
  photosAction,
} from '@/screens/shared/pictureActions';
import { Avatar, Divider, Icon, Menu, MenuTrigger, mixin, Touchable, type IconName } from '@/ui';

const { zoom } = mixin;

interface SourceProps {
  icon: IconName;
  words: string[];
  onPress: () => void;
}

const Source = ({ icon, words, onPress }: SourceProps) => (
  <Touchable style={styles.source} accessibilityLabel={words.join(' ')} onPress={onPress}>
    <Icon name={icon} size={zoom(40)} />
    <Text style={styles.words}>{words.join(' ')}</Text>
  </Touchable>
);

interface AvatarEditorProps {
  value: { uri?: string };
  onConfirm: (picture: PickedPicture) => void;
}

/** The person's picture. A new one waits in its popup until OK or CANCEL, however often that is closed. */
export function AvatarEditor({ value, onConfirm }: AvatarEditorProps) {
  const dispatch = useDispatch<AppDispatch>();
  const cached = useSelector(({ cache }: RootState) => cache.avatar);
  const [isChosen, setChosen] = useState(false);
  // What lies in the cache counts only once this editor has picked something, so a picture left
  // there earlier is not offered for confirmation.
  const picture = isChosen ? cached : undefined;

  // Handed to the camera or library action, which gets a store operation for the chosen picture.
  const preview =
    (chosen: ChosenPicture): StoreOperation =>
    () => {
      dispatch(avatarAction(chosen));
      // A choice without data leads back to the two sources.
      setChosen(Boolean(chosen.data));
    };
  // A refusal and a failed request for permission end alike: nothing opens and the popup stays as
  // it is.
  const choose = async (may: typeof mayTakePhotos, open: typeof cameraAction) => {
    if (await may().catch(() => false)) await dispatch(open(avatarOptions, preview));
  };
  // Reached from OK and CANCEL alone. Closing the popup in another way skips it, and as the state
  // lives in the editor and not in the popup, the preview is there again on reopening.
  const end = (closeMenu: () => void) => {
    dispatch(AppActions.cacheAvatar(null));
    setChosen(false);
    closeMenu();
  };

  return (
    <Menu placement="top">
      <MenuTrigger style={styles.trigger} accessibilityLabel={i18n.t('changePicture')}>
        <Avatar source={value.uri || loginPictures.avatarSample} size={zoom(69)} />
      </MenuTrigger>
      <Popup>
        {(closeMenu) =>
          picture ? (
            <View>
              <Avatar source={picture.uri} size={zoom(160)} style={styles.preview} />
              <Operation
                onCancel={() => end(closeMenu)}
                onConfirm={() => {
                  // Handed over first, because end empties the cache that the picture came from.
                  onConfirm(picture);
                  end(closeMenu);
                }}
              />
            </View>
          ) : (
            <View style={styles.sources}>
              <Source
                icon="camera"
                words={[i18n.t('settingsLabel.new'), i18n.t('settingsLabel.photo')]}
                onPress={() => void choose(mayTakePhotos, cameraAction)}
              />
              <Divider color="#d3d5d9" />
              <Source
                icon="photo"
                words={[i18n.t('settingsLabel.from'), i18n.t('settingsLabel.library')]}
                onPress={() => void choose(maySeePhotos, photosAction)}
              />
            </View>
          )
        }
      </Popup>
    </Menu>
  );
}

const styles = StyleSheet.create({
  trigger: { alignSelf: 'flex-end' },
  sources: { height: zoom(250) },
  source: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: zoom(10) },
  words: { ...mixin.mediumFont(16), lineHeight: zoom(20), textAlign: 'center' },
  preview: { alignSelf: 'center', marginTop: zoom(24), marginBottom: zoom(12) },
});
