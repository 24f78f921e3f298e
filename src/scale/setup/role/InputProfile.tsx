/*
 * Lets a person fill in the profile during the set-up, with the alias, height and weight among its
 * rows. Height and weight are dispatched as they are changed, so the button at the bottom has
 * nothing to save and just goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { AliasRow } from '@/screens/shared/profile/AliasRow';
import { PersonRows } from '@/screens/shared/profile/PersonRows';
import { updateHeight, updateWeight } from '@/services/account/profile/measures';
import { MenuProvider, mixin, NavigationButtons } from '@/ui';
import { SetupPage } from '../SetupPage';

const { zoom } = mixin;

/** What a scale must know of a person. Each row saves by itself. */
export function InputProfile() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  // A placeholder until the first layout is measured; then the rows get 80 percent of the
  // container, such as 240 of 300.
  const [width, setWidth] = useState(1);
  // A second press while the page is already leaving finds it unfocused and does nothing, instead
  // of going back one page too many.
  const leave = () => navigation.isFocused() && navigation.goBack();
  return (
    <MenuProvider>
      <SetupPage title={i18n.t('userProfile')} buttons={<NavigationButtons confirm onOK={leave} />}>
        <View
          style={{ flex: 1 }}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width * 0.8)}
        >
          <AliasRow width={width} modalWidth={zoom(250)} modalHeight={zoom(280)} />
          <PersonRows
            width={width}
            onHeight={(height) => void dispatch(updateHeight({ height }))}
            onWeight={(weight) => void dispatch(updateWeight({ weight }))}
          />
        </View>
      </SetupPage>
    </MenuProvider>
  );
}
