/*
 * Runs one `Registration` for the length of a visit and draws what it reports. The page opens it
 * on mount and reads its state through `useSyncExternalStore`; the person picks one of the scales
 * found and confirms, which hands that scale to the registration. Its outcome comes back through a
 * callback and is turned into navigation by `goOnAfter`.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { storeTarvelUserInfo } from '@/scale/services/state/writers';
import { Waiting } from '@/screens/pairing/Waiting';
import { mixin } from '@/ui';
import { BorderedButton } from '../BorderedButton';
import { BackAndOn, Line } from '../SetupPage';
import { showCard } from '../showCard';
import { Registration, type Outcome } from './Registration';
import { StepPage } from './StepPage';

const goOnAfter =
  (outcome: Outcome): StoreOperation =>
  (dispatch) => {
    // Besides 'done' and 'not set up', an outcome is an `errorType` and travels on as the failure
    // page's `type`. It is compared with strings, as the error 0 is falsy.
    if (outcome === 'done') dispatch(navigateAction('ScaleDeviceConnect'));
    else if (outcome !== 'not set up')
      dispatch(navigateAction('ScaleDeviceConnectFailed', { params: { type: outcome } }));
    else
      showCard(i18n.t('joinTarvelFailedHint'), () => {
        // The role is stored before the pages open, and not until the card is confirmed.
        dispatch(storeTarvelUserInfo({ chosenRole: 'master' }));
        dispatch(navigateAction('SetupByRole'));
        dispatch(navigateAction('WifiSetupHome'));
      });
  };

/** The scales nearby, and then how far the registration on the chosen one has come. */
export function ScaleScanDevicesPage() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  // The initialiser makes the registration once, so that renders caused by its own reports keep
  // using the same one.
  const [visit] = useState(
    () => new Registration(dispatch, getState, (outcome) => dispatch(goOnAfter(outcome))),
  );
  const shown = useSyncExternalStore(visit.shown.watch, visit.shown.get);
  const { scanDevices, connectTitle, operateTitle, isMeasuring } = shown;
  const [uuid, choose] = useState<string>();
  // Looked up by uuid on each render, so the choice survives a list with new objects. If the scale
  // is no longer listed, `chosen` is undefined and confirming has no handler.
  const chosen = scanDevices.find((scale) => scale.uuid === uuid);

  useEffect(() => {
    visit.open();
    // The page is there until it has slid away: too long for a visit that was left.
    const stop = navigation.addListener('beforeRemove', () => visit.close());
    // After a normal departure `close` has already run on 'beforeRemove' and runs again here, so
    // it must bear a second call. This one covers an unmount without that event.
    return () => {
      stop();
      visit.close();
    };
  }, [navigation, visit]);

  // A scale's label shows characters 12 to 16 of its mac, which are the last two pairs when the
  // pairs are parted by colons.
  return (
    <StepPage
      title={isMeasuring ? i18n.t('weightMeasurement').toUpperCase() : i18n.t('SEARCHING')}
      text={i18n.t(connectTitle)}
      hint={!isMeasuring && i18n.t('searchingScaleHint')}
      picture={AppConstants.tarvelFootDrawingImage}
      buttons={<BackAndOn onOK={chosen && (() => visit.confirm(chosen))} />}
    >
      <View style={[styles.state, !operateTitle && styles.choosing]}>
        {scanDevices.length === 0 ? (
          <>
            <Waiting />
            <Line aria-live="polite">{operateTitle ? i18n.t(operateTitle) : ' '}</Line>
          </>
        ) : (
          <View>
            <Line>{i18n.t('scanScaleHint').join('\n')}</Line>
            <Line bold style={styles.detected}>
              {i18n.t('scaleDetected')}
            </Line>
          </View>
        )}
        {scanDevices.map((scale) => (
          <BorderedButton
            key={scale.uuid}
            title={`Tarvel#${scale.mac.slice(12, 17)}`}
            isChosen={scale === chosen}
            onPress={() => choose(scale.uuid)}
          />
        ))}
      </View>
    </StepPage>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  state: { gap: 6, minHeight: zoom(96) },
  // Room for three scales: a row that is about to be pressed doesn't move when another is found.
  choosing: { minHeight: zoom(70) + 3 * 50 },
  detected: { marginTop: zoom(6) },
});
