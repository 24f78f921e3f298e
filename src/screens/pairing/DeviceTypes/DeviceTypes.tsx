import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { getDeviceTypeList } from '@/services/pairing/getDeviceTypeList';
import { globalStyles, Icon, mixin, SafeAreaView } from '@/ui';
import { PairBack } from '@/ui/basics/PairBack';
import { DeviceTile } from '../DeviceTile';
import { ScaleLimitCard } from '../ScaleLimitCard';
import { nameOf, offeredProducts } from './offeredProducts';
import { useChoice } from './useChoice';

/** Which product is to be paired. */
export function DeviceTypes() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const types = useSelector((state: RootState) => state.local.deviceTypeList);
  const [isFull, setIsFull] = useState(false);
  const choose = useChoice(() => setIsFull(true));

  const isUnknown = types.length === 0;
  const [isAsking, setIsAsking] = useState(true);
  const ask = () =>
    void dispatch(getDeviceTypeList(isUnknown))
      .catch(() => {})
      .then(() => setIsAsking(false));
  // What is shown may be out of date, so it is asked for once each time that the page opens.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(ask, []);
  const askAgain = () => {
    setIsAsking(true);
    ask();
  };

  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <PairBack
        title={i18n.t('selectDevice')}
        goBack={() => navigation.goBack()}
        boxStyle={styles.top}
      />
      <ScrollView contentContainerStyle={isUnknown ? styles.nothing : styles.grid}>
        {isUnknown && !isAsking && <Icon name="reload" size={zoom(39)} onPress={askAgain} />}
        {offeredProducts(types).map((type) => (
          <DeviceTile
            key={type}
            type={type}
            name={nameOf(type)}
            onPress={() => void choose(type)}
            containerStyle={styles.tile}
          />
        ))}
      </ScrollView>
      {isFull && <ScaleLimitCard onOK={() => setIsFull(false)} />}
    </SafeAreaView>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  top: { position: 'relative', top: 0, paddingTop: zoom(20), paddingBottom: zoom(16) },
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 12 },
  tile: { width: zoom(150), height: zoom(240), justifyContent: 'center' },
});
