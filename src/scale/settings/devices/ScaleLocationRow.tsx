import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { isInChina } from '@/app/store/region';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { aboutScale } from '@/scale/services/state/aboutScale';
import { readScales } from '@/scale/services/state/record';
import { updateGpsLocationAction } from '@/scale/services/state/settings';
import { CitySearchPicker } from '@/screens/settings/CitySearchPicker';
import { formStyles } from '@/screens/shared/form';
import { Popup } from '@/screens/shared/form/Popup';
import { getCityByBaidu, getCityByGoogle } from '@/services/places/cityNames';
import { positionOfPlace, type ChosenCity } from '@/services/places/citySearch';
import { getLongitudeAndLatitude } from '@/services/places/position';
import { Icon, Menu, MenuTrigger, mixin } from '@/ui';

/** A scale without a place is taken to be where the phone is. */
const fillLocation = () =>
  aboutScale(async (dispatch, _, getState) => {
    const hasCity = () => !!getState().iot.tarvel.deviceInfo.city;
    // The phone of somebody who was given the scale may not have heard of its place.
    if (hasCity() || !(await dispatch(readScales())) || hasCity()) return;
    const { latitude, longitude } = (await getLongitudeAndLatitude()).coords;
    const city = (await isInChina())
      ? await getCityByBaidu(latitude, longitude)
      : await getCityByGoogle(latitude, longitude, AppConstants.locale());
    // One may have been chosen meanwhile.
    if (!hasCity()) await dispatch(updateGpsLocationAction({ latitude, longitude, city }));
  });

const moveTo = ({ city, placeId = '' }: ChosenCity) =>
  aboutScale(async (dispatch) => {
    const position = await positionOfPlace(placeId);
    if (position) await dispatch(updateGpsLocationAction({ ...position, city }));
  });

/** The city whose weather the scale shows. */
export function ScaleLocationRow() {
  const dispatch = useDispatch<AppDispatch>();
  const city = useSelector(({ iot }: RootState) => iot.tarvel.deviceInfo.city);
  useEffect(() => void dispatch(fillLocation()), [dispatch]);
  const label = i18n.t('Location');
  const text = city ? `${label}: ${city}` : label;
  return (
    <Menu>
      <MenuTrigger accessibilityLabel={text}>
        <View style={formStyles.row}>
          <Text style={styles.text}>{text}</Text>
          <Icon name="linkArrow" size={zoom(24)} />
        </View>
      </MenuTrigger>
      <Popup>
        {(closeMenu) => (
          <CitySearchPicker
            googleOnly
            label={label}
            closeMenu={closeMenu}
            onConfirm={(chosen) => void dispatch(moveTo(chosen))}
          />
        )}
      </Popup>
    </Menu>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  text: { ...mixin.mediumFont(18), lineHeight: zoom(22), flexShrink: 1 },
});
