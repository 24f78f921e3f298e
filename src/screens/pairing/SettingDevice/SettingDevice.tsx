import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useParams } from '@/screens/shared/useParams';
import { resetDeleteMode } from '@/services/pairing/deleteModes';
import { showHome } from '@/services/pairing/selectCategory';
import { globalStyles, Icon, mixin, SafeAreaView, themes } from '@/ui';
import { PairBack } from '@/ui/basics/PairBack';
import { PairedDevice } from './PairedDevice';

/** The watches and earbuds of the account, and what can be done with them. */
export function SettingDevice() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { isFromSetting } = useParams<'SettingDevice'>();
  const paired = useSelector((state: RootState) => state.local.deviceStorage);
  const isUnread = useSelector(({ account }: RootState) => account.lacks.includes('devices'));

  useEffect(() => {
    dispatch(resetDeleteMode());
    return () => dispatch(resetDeleteMode());
  }, [dispatch]);

  const goBack = () => (isFromSetting ? dispatch(showHome()) : navigation.goBack());
  useBackKey(goBack);

  const add = () => {
    dispatch(resetDeleteMode());
    dispatch(navigateAction('DeviceTypes', { params: { isSetting: true } }));
  };

  const isEmpty = paired.length === 0;
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <PairBack title={i18n.t('PAIREDWATCHES')} goBack={goBack} boxStyle={styles.top} />
      <ScrollView contentContainerStyle={[styles.list, isEmpty && styles.empty]}>
        {isUnread && <Text style={styles.unread}>{i18n.t('outLineAlert')}</Text>}
        {paired.map((device) => (
          <PairedDevice key={device.id} device={device} />
        ))}
        <View style={styles.add}>
          <Icon
            name="add"
            size={zoom(isEmpty ? 153 : 45)}
            color={isEmpty ? themes.color.red : themes.color.black}
            accessibilityLabel={i18n.t('setYourDevice').join(' ')}
            onPress={add}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  top: { position: 'relative', top: 0, paddingTop: zoom(20), paddingBottom: zoom(16) },
  list: {
    gap: zoom(16),
    paddingTop: zoom(8),
    paddingHorizontal: zoom(16),
    paddingBottom: zoom(32),
  },
  unread: {
    ...mixin.mediumFont(13, '#a34700'),
    lineHeight: zoom(18),
    textAlign: 'center',
  },
  empty: { flexGrow: 1, justifyContent: 'center' },
  add: { alignItems: 'center', paddingTop: zoom(12) },
});
