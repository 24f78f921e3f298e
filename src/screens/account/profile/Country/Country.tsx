import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { IOT_DEVICES } from '@/app/config/categories';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { mixin, Picker } from '@/ui';
import { pickerStyles } from '../../pickerStyles';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';
import { useEditing } from '../../wheels/useEditing';
import { WheelBand } from '../../WheelBand';
import { countryItems, withoutScales } from '@/screens/shared/countryItems';
import { useParams } from '@/screens/shared/useParams';

export function Country() {
  const dispatch = useDispatch<AppDispatch>();
  const { isEditing, goOn } = useEditing();
  const { signUpCategory } = useParams<'Country'>();
  const isForScale = useSelector((state: RootState) => state.local.deviceCategory === IOT_DEVICES);
  const [country, setCountry] = useState(
    useSelector((state: RootState) => state.cache.profile.country),
  );
  const [items] = useState(() => countryItems(isForScale ? withoutScales : []));
  useEffect(() => {
    dispatch(cacheProfileAction({ locale: AppConstants.locale(), tz: AppConstants.timeZone() }));
  }, [dispatch]);

  return (
    <StagePage
      icon="tellurion"
      labels={[i18n.t('selectCountry')]}
      progress={!isEditing && <SignUpProgress at="Country" />}
      onOK={() => {
        dispatch(cacheProfileAction({ country }));
        goOn(signUpCategory === 'apple' ? 'Avatar' : 'Name');
      }}
    >
      <WheelBand style={[pickerStyles.doublePickerContainer, styles.wheel]}>
        <Picker
          accessibilityLabel={i18n.t('selectCountry')}
          selectedValue={country}
          onValueChange={setCountry}
          style={[pickerStyles.doublePickerContainer, { alignSelf: 'stretch' }]}
          itemStyle={pickerStyles.itemStyle}
        >
          {items.map((item) => (
            <Picker.Item key={item.value} {...item} />
          ))}
        </Picker>
      </WheelBand>
    </StagePage>
  );
}

const styles = StyleSheet.create({
  wheel: { alignSelf: 'stretch', marginHorizontal: mixin.zoom(24) },
});
