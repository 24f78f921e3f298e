/*
 * Shows three picture tiles and hands the pressed one to chooseCategory. The route params go along
 * untouched, because that operation decides by them: with isLogin it leads to Login or
 * ChooseDeviceCategory, without it to Name, Avatar or Country. It gets goOn as an argument too,
 * since it runs outside a component and can't call the hook itself.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EARBUDS, IOT_DEVICES, WATCH } from '@/app/config/categories';
import { categoryPictures } from '@/app/config/pictures';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { mixin, themes, Touchable } from '@/ui';
import { ProductPage } from '../ProductPage';
import { chooseCategory } from './chooseCategory';

/**
 * The order here is the order on the page, from top to bottom. With as const each name stays a
 * literal, so i18n.t gets exact keys and not just a string.
 */
const tiles = [
  { category: WATCH, picture: categoryPictures.watches, name: 'smartWatchesAndTrackers' },
  { category: EARBUDS, picture: categoryPictures.earbuds, name: 'earphones' },
  { category: IOT_DEVICES, picture: categoryPictures.smartDevices, name: 'smartDevices' },
] as const;

/** Watches, earbuds or connected devices: the app is about one of them at a time. */
export function DeviceCategorySelection() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  // After a sign-in that finds no profile, the page that led there asks for one.
  const params = useParams<'DeviceCategorySelection'>();
  return (
    <ProductPage title={i18n.t('selectProductCategory')}>
      <View style={styles.tiles}>
        {tiles.map(({ category, picture, name }) => (
          <Touchable
            key={category}
            accessibilityLabel={i18n.t(name)}
            style={styles.tile}
            onPress={() => void dispatch(chooseCategory(category, params, goOn))}
          >
            <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
            <Text style={styles.name}>{i18n.t(name)}</Text>
          </Touchable>
        ))}
      </View>
    </ProductPage>
  );
}

const { zoom } = mixin;
/**
 * The tiles share the height equally. The picture lies absolutely behind the name, and its
 * overflow is cut at the edge of the tile. The dark background keeps the white name readable until
 * the picture is drawn.
 */
const styles = StyleSheet.create({
  tiles: { flex: 1, gap: 2 },
  tile: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: '#20232c' },
  name: {
    ...mixin.boldFont(20, themes.color.white),
    lineHeight: zoom(26),
    margin: zoom(18),
    // The products lie to the right of it.
    maxWidth: '48%',
  },
});
