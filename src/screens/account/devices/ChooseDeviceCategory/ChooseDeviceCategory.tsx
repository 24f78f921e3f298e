/*
 * Shows one product tile; pressing it selects the connected-device category and opens Login.
 * chooseCategory leads here on the sign-in path and has by then dispatched the same selection. The
 * picture, the name and the accessibility label come from a single entry of the devices config.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import { devices } from '@/app/config/devices';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { selectDeviceCategory } from '@/services/pairing/selectCategory';
import { mixin, Touchable } from '@/ui';
import { ProductPage } from '../ProductPage';

/** Which connected product someone signs in for. */
export function ChooseDeviceCategory() {
  const dispatch = useDispatch<AppDispatch>();
  const { name, source } = devices.tarvel;
  const choose = () => {
    // Dispatched ahead of the navigation, so the selection is under way before Login is asked for.
    dispatch(selectDeviceCategory(IOT_DEVICES));
    dispatch(navigateAction('Login'));
  };
  return (
    <ProductPage title={i18n.t('selectDevice')}>
      <View style={styles.tiles}>
        <Touchable accessibilityLabel={name} style={styles.tile} onPress={choose}>
          <Image source={source} contentFit="contain" style={styles.picture} />
          <Text style={styles.name}>{name}</Text>
        </Touchable>
      </View>
    </ProductPage>
  );
}

const { zoom } = mixin;
/**
 * The row wraps and centres its tiles, so a second product would stand beside or below the first.
 * The picture takes the height that the name leaves over.
 */
const styles = StyleSheet.create({
  tiles: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
  },
  tile: {
    alignItems: 'center',
    width: zoom(150),
    height: zoom(240),
    borderRadius: zoom(14),
    backgroundColor: '#ffffff',
    boxShadow: '0 8px 28px rgba(32, 35, 44, 0.14)',
  },
  picture: { flex: 1, alignSelf: 'stretch', margin: zoom(14) },
  name: { ...mixin.mediumFont(16), lineHeight: mixin.line(16, 20), marginBottom: zoom(18) },
});
