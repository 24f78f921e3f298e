import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import { profileBackgrounds } from '@/app/config/pictures';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { DatePicker, mixin, themes } from '@/ui';
import { pickerStyles } from '../../pickerStyles';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';
import { useEditing } from '../../wheels/useEditing';
import { WheelBand } from '../../WheelBand';

export function Birth() {
  const dispatch = useDispatch<AppDispatch>();
  const { isEditing, goOn } = useEditing();
  const dateFormat = useDateOrder();
  const isForScale = useSelector((state: RootState) => state.local.deviceCategory === IOT_DEVICES);
  const { dateOfBirth, isThirdParty } = useSelector((state: RootState) => state.cache.profile);
  const [date, setDate] = useState(() => [...dateOfBirth].reverse().map(String));
  return (
    <StagePage
      icon="birthday1"
      labels={[i18n.t('selectBirth')]}
      theme="white"
      image={profileBackgrounds[isForScale ? 'scale' : 'watch'].birthday}
      isLow={isForScale}
      progress={!isEditing && <SignUpProgress at="Birth" white />}
      onOK={() => {
        dispatch(cacheProfileAction({ dateOfBirth: [...date].reverse().map(Number) }));
        goOn(isThirdParty ? 'SelectGoals' : 'Logon');
      }}
    >
      <WheelBand style={pickerStyles.threePickerContainer}>
        <DatePicker
          isBirthdayPicker
          date={date}
          dateFormat={dateFormat}
          onValueChange={setDate}
          styles={{
            multiPickerContainer: { flex: 1 },
            pickerStyle: wheel,
            itemStyle: look,
          }}
        />
      </WheelBand>
    </StagePage>
  );
}

const { white } = themes.color;
const wheel = { ...pickerStyles.pickerStyle, width: mixin.zoom(104) };
const look = {
  ...pickerStyles.itemStyle,
  fontSize: mixin.fontSize(20),
  color: white,
  selectedItemColor: white,
};
