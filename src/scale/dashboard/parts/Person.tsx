/*
 * Shows the user's avatar above their pseudonym, both read from the store, so the component
 * follows a change of the profile by itself. The caller sets only the sizes and the text for a
 * missing name.
 */
import { Image } from 'expo-image';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { loginPictures } from '@/app/config/pictures/login';
import type { RootState } from '@/app/store/types/RootState';
import { themes } from '@/ui/theme/themes';
import { apart, NONE } from '../figures';

interface PersonProps {
  avatarSize: number;
  nameSize: number;
  /** Stands for a missing pseudonym. */
  nameless?: string;
}

/** The avatar and the pseudonym at the top of a gauge. */
export function Person({ avatarSize, nameSize, nameless = NONE }: PersonProps) {
  const avatar = useSelector(({ local }: RootState) => local.profile.avatar);
  const pseudonym = useSelector(({ iot }: RootState) => iot.tarvel.extraProfile.pseudonym);
  // An empty pseudonym counts as missing too, which `??` would let through. The avatar below falls
  // back to the sample picture in the same way.
  const name = pseudonym || nameless;
  return (
    <>
      <Image
        source={avatar || loginPictures.avatarSample}
        style={{ width: avatarSize, height: avatarSize, borderRadius: avatarSize / 2 }}
      />
      <Text
        numberOfLines={1}
        style={[
          { ...themes.face.Light, fontSize: nameSize, lineHeight: 1.2 * nameSize },
          apart(name),
        ]}
      >
        {name}
      </Text>
    </>
  );
}
