import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { devices } from '@/app/config/devices';
import { isFromAlpha, isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { mixin, NavigationButtons, themes, Touchable } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { aboutProduct } from '../aboutProduct';
import { PairingPage } from '../PairingPage';
import { pairsByCode } from '../productKinds';
import { useFreeSearch } from '../useFreePhone';
import { mayScan } from './mayScan';

/** How to get the device ready. */
export function DeviceConfirm() {
  const goOn = useGoOn();
  const navigation = useNavigation();
  const { type = '', isSetting } = useParams<'DeviceConfirm'>();
  const product = devices[type];
  const byCode = pairsByCode(type);
  // Whoever came here without the list of products may have a current device.
  const whenFree = useFreeSearch();
  const open = (page: 'Scan' | 'BlueToothConfirm') =>
    whenFree(() => goOn(page, { type, isSetting }));

  const confirm = async () => {
    if (!byCode) open('BlueToothConfirm');
    else if (await mayScan()) open('Scan');
  };

  const [getYour, ready] = i18n.t('connectTipLabels');
  const hasSteps = isFromAlpha(type);
  return (
    <PairingPage
      title={i18n.t('pairing')}
      content={
        hasSteps
          ? aboutProduct(i18n.t('corvik3TipLabels1'), type)
          : [getYour, product?.name ?? '', ready]
      }
      buttons={
        <>
          {byCode && (
            <Touchable style={styles.link} hitSlop={8} onPress={() => open('BlueToothConfirm')}>
              <Text style={styles.linkText}>{i18n.t('alertnative')}</Text>
            </Touchable>
          )}
          <NavigationButtons
            prev
            confirm
            onCancel={() => navigation.goBack()}
            onOK={() => void confirm()}
          />
        </>
      }
    >
      {hasSteps && <Steps type={type} />}
      {isOryne(type) && (
        <View style={styles.warning}>
          <Image source={product?.warning} style={styles.warningSign} />
          <CentredText style={styles.warningText}>{i18n.t('OrynePutOutBoth')}</CentredText>
        </View>
      )}
      <Image source={product?.confirm} contentFit="contain" style={styles.picture} />
    </PairingPage>
  );
}

const Steps = ({ type }: { type: string }) => (
  <ScrollView style={styles.steps} contentContainerStyle={styles.stepList}>
    {(['1', '2'] as const).map((step) => (
      <View key={step} style={styles.step}>
        <Text style={styles.stepName}>{i18n.t(`step${step}`)}:</Text>
        <Text style={styles.stepText}>
          {aboutProduct(i18n.t(step === '1' ? 'corvik3TipLabels2' : 'corvik3TipLabels3'), type)}
        </Text>
      </View>
    ))}
  </ScrollView>
);

const { zoom } = mixin;
const { small, middle } = themes.fontSize;
const { red } = themes.color;

const styles = StyleSheet.create({
  link: { marginBottom: zoom(22) },
  linkText: {
    ...mixin.regularFont(small, undefined, 0.5),
    lineHeight: zoom(small + 6),
    textDecorationLine: 'underline',
  },
  steps: { flexGrow: 0, alignSelf: 'stretch' },
  stepList: { gap: zoom(10), paddingHorizontal: zoom(36), paddingVertical: zoom(16) },
  step: { gap: zoom(2) },
  stepName: { ...mixin.boldFont(middle), lineHeight: zoom(middle + 6) },
  stepText: { ...mixin.mediumFont(middle), lineHeight: zoom(middle + 6) },
  // A long text stands under its sign.
  warning: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: zoom(8),
    marginHorizontal: zoom(12),
    marginBottom: zoom(8),
  },
  warningSign: { width: zoom(18), height: zoom(18) },
  warningText: { ...mixin.boldFont(small, red), flexShrink: 1, lineHeight: zoom(small + 6) },
  picture: { flex: 1, width: '80%', maxHeight: '86%' },
});
