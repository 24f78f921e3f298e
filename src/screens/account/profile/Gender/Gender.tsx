import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { Icon, mixin, themes, Touchable } from '@/ui';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';

const choices = [
  { value: 'FEMALE', icon: 'female' },
  { value: 'MALE', icon: 'male' },
] as const;

export function Gender() {
  const dispatch = useDispatch<AppDispatch>();
  const [gender, setGender] = useState(
    useSelector((state: RootState) => state.cache.profile.gender),
  );
  return (
    <StagePage
      icon="gender"
      labels={i18n.t('selectGender')}
      goesOn="next"
      progress={<SignUpProgress at="Gender" />}
      onOK={() => {
        dispatch(cacheProfileAction({ gender }));
        dispatch(navigateAction('Height'));
      }}
    >
      <View role="radiogroup" style={styles.row}>
        {choices.map(({ value, icon }) => (
          <Touchable
            key={value}
            accessibilityRole="radio"
            aria-checked={value === gender}
            accessibilityLabel={i18n.t('enumerable.gender')[value]}
            onPress={() => setGender(value)}
          >
            <Icon
              name={icon}
              size={mixin.zoom(153)}
              color={value === gender ? themes.color.red : themes.color.gray}
            />
          </Touchable>
        ))}
      </View>
    </StagePage>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
