import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { convertDateFormat, getFormatString } from '@/app/utils/dates/parts';
import { i18n } from '@/i18n/i18n';
import { withoutScales } from '@/screens/shared/countryItems';
import {
  BirthdayPicker,
  CountryPicker,
  GenderPicker,
  HeightPicker,
  PopupFormItem,
  WeightPicker,
} from '@/screens/shared/form';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { updateProfile, type ProfileChange } from '@/services/account/profile/updateProfile';
import { mixin } from '@/ui';
import { shownMeasures } from '@/screens/shared/profile/shownMeasures';

interface PersonRowsProps {
  /** Offers only the countries in which scales are sold. */
  isForScale?: boolean;
  /** Of the popups. */
  width?: number;
  /** Save in place of the usual way, which tells the devices too. */
  onHeight?: (height: number) => void;
  onWeight?: (weight: number) => void;
}

/** What watches and scales reckon with, and earbuds have no use for. */
export function PersonRows({ isForScale, width, onHeight, onWeight }: PersonRowsProps) {
  const dispatch = useDispatch<AppDispatch>();
  const profile = useSelector(({ local }: RootState) => local.profile);
  const unit = useSelector(({ local }: RootState) => local.unit);
  const dateOrder = useDateOrder();
  const change = (to: ProfileChange) => void dispatch(updateProfile(to));

  const genders: Record<string, string> = i18n.t('enumerable.gender');
  const countries: Record<string, string> = i18n.t('country');
  const born = profile.dateOfBirth;
  const measures = shownMeasures(profile, unit);
  return (
    <>
      <PopupFormItem
        label="gender"
        value={genders[profile.gender]}
        component={GenderPicker}
        width={width}
        onConfirm={(gender) => change({ gender })}
      />
      <PopupFormItem
        label="birthday"
        value={[...born].reverse()}
        displayValue={born.length && convertDateFormat(born, getFormatString(dateOrder, '-'))}
        component={BirthdayPicker}
        width={mixin.zoom(340)}
        dateFormat={dateOrder}
        onConfirm={(date) => change({ dateOfBirth: convertDateFormat([...date].reverse()) })}
      />
      <PopupFormItem
        label="height"
        {...measures.height}
        component={HeightPicker}
        width={width}
        onConfirm={onHeight ?? ((height) => change({ height }))}
      />
      <PopupFormItem
        label="weight"
        {...measures.weight}
        component={WeightPicker}
        width={width}
        onConfirm={onWeight ?? ((weight) => change({ weight }))}
      />
      <PopupFormItem
        label="country"
        value={profile.country}
        displayValue={countries[profile.country]}
        component={CountryPicker}
        width={width}
        blackList={isForScale ? withoutScales : []}
        onConfirm={(country) => change({ country })}
      />
    </>
  );
}
