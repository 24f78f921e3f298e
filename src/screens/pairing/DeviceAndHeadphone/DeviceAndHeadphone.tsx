import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { choicePictures } from '@/app/config/pictures';
import { ORYNE } from '@/app/config/productIds';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useParams } from '@/screens/shared/useParams';
import { getDeviceTypeList } from '@/services/pairing/getDeviceTypeList';
import { globalStyles, mixin, SafeAreaView, themes, Touchable } from '@/ui';
import { PairBack } from '@/ui/basics/PairBack';

/** Whether earbuds or a watch are to be paired. */
export function DeviceAndHeadphone() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { isSetting } = useParams<'DeviceAndHeadphone'>();
  useEffect(() => void dispatch(getDeviceTypeList()).catch(() => {}), [dispatch]);

  const choices = [
    {
      picture: choicePictures.earbuds,
      name: i18n.t('SELECT_MY_ORYNE'),
      choose: () =>
        dispatch(navigateAction('DeviceConfirm', { params: { type: ORYNE, isSetting } })),
    },
    {
      picture: choicePictures.watch,
      name: i18n.t('SELECT_MY_WATCH'),
      choose: () => dispatch(navigateAction('DeviceTypes', { params: { isSetting } })),
    },
  ];
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <PairBack
        title={i18n.t('selectDevice')}
        goBack={() => navigation.goBack()}
        boxStyle={styles.top}
      />
      {choices.map(({ picture, name, choose }) => (
        <View key={name} style={styles.half}>
          <Image source={picture} contentFit="contain" style={styles.picture} />
          <Touchable accessibilityLabel={name} style={styles.button} onPress={choose}>
            <Image source={choicePictures.button} style={StyleSheet.absoluteFill} />
            <Text style={styles.name}>{name}</Text>
          </Touchable>
        </View>
      ))}
    </SafeAreaView>
  );
}

const { zoom } = mixin;
const { small } = themes.fontSize;

const styles = StyleSheet.create({
  top: { position: 'relative', top: 0, paddingTop: zoom(20) },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(24),
    paddingVertical: zoom(16),
  },
  picture: { width: zoom(150), height: '100%' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: zoom(130),
    height: zoom(130),
    padding: zoom(18),
  },
  name: {
    ...mixin.boldFont(small, themes.color.white, 0.5),
    lineHeight: zoom(small + 5),
    textAlign: 'center',
  },
});
