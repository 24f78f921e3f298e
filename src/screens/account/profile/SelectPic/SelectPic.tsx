import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import {
  avatarAction,
  avatarOptions,
  cameraAction,
  maySeePhotos,
  mayTakePhotos,
  photosAction,
} from '@/screens/shared/pictureActions';
import { useParams } from '@/screens/shared/useParams';
import { CardButton, mixin, NavigationButtons } from '@/ui';
import { OnboardingContainer } from '../../OnboardingContainer';
import { bottomMainStyles } from '../../onboardingStyles';

export interface SelectPicParams {
  /** In place of choosing the picture of the person who signs up. */
  onCamera: () => unknown;
  onPhoto: () => unknown;
}

/** A new photo, or one that the phone has. */
export function SelectPic() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const {
    onCamera = () => dispatch(cameraAction(avatarOptions, avatarAction, 'Avatar')),
    onPhoto = () => dispatch(photosAction(avatarOptions, avatarAction, 'Avatar')),
  } = useParams<'SelectPic'>();
  return (
    <OnboardingContainer>
      <View style={bottomMainStyles.topContainer}>
        <NavigationButtons cancel onCancel={() => navigation.goBack()} />
      </View>
      <View style={[bottomMainStyles.contentContainer, styles.tiles]}>
        <CardButton
          labels={i18n.t('newPhoto')}
          icon="camera"
          iconSize={56}
          wrapperStyle={styles.tile}
          onPress={async () => (await mayTakePhotos()) && onCamera()}
        />
        <CardButton
          labels={i18n.t('fromLibrary')}
          icon="photo"
          iconSize={56}
          wrapperStyle={styles.tile}
          onPress={async () => (await maySeePhotos()) && onPhoto()}
        />
      </View>
    </OnboardingContainer>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: zoom(18),
  },
  tile: {
    minWidth: zoom(156),
    minHeight: zoom(190),
    backgroundColor: '#ffffff',
    boxShadow: '0 8px 28px rgba(32, 35, 44, 0.14)',
  },
});
