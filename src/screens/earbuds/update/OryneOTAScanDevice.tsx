/*
 * Searches for earbuds of one side and lets the user pick the one to connect. useScan starts the
 * manager's search when the page gains focus and resets the manager when it loses it; the reports
 * fill the list. The chosen earbud goes to OryneOTAConnect as a parameter, and a link above the
 * list opens OryneOTAMacFlow for those who can't find theirs.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { earbudsUpdatePictures as pictures } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { useClose } from '@/screens/shared/useClose';
import { OryneOtaManager, type Earbud } from '@/services/earbuds/OryneOtaManager';
import { mixin, NavigationButtons, Touchable } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { Busy, StepPage, stepStyles, TryAgain } from './StepPage';
import { open, useSide } from './steps';

/** Looks for the earbuds of this side while the page is in front. */
function useScan() {
  const [manager] = useState(() => OryneOtaManager.manager());
  const [{ found, isFinished }, setReport] = useState({ found: [] as Earbud[], isFinished: false });
  // Every report replaces the whole list. The callback keeps its identity because useFocusEffect
  // runs again whenever its own callback changes.
  const scan = useCallback(
    () => manager.scanDevices((now, hasEnded) => setReport({ found: now, isFinished: hasEnded })),
    [manager],
  );
  useFocusEffect(
    useCallback(() => {
      // The cleanup runs on losing focus as well as on unmount, so opening the connect page also
      // resets the manager, and coming back searches afresh.
      scan();
      return () => manager.resetOTA();
    }, [manager, scan]),
  );
  return { found, isFinished, scan };
}

export function OryneOTAScanDevice() {
  const close = useClose();
  const side = useSide();
  const { found, isFinished, scan } = useScan();
  const [pressed, setPressed] = useState<string>();
  // The press is kept as a name because reports bring new lists. With A and B found and B pressed,
  // B is chosen; if B is missing from a later report, the choice falls to A. An empty list gives
  // undefined, which turns confirm off.
  const chosen = found.find(({ name }) => name === pressed) ?? found[0];

  // While nothing is found, the list area shows the spinner, then the retry button once the search
  // has finished.
  return (
    <StepPage
      title={i18n.t('pairing')}
      line={i18n.t('OryneChoose')}
      picture={pictures[`${side}TakenOut`]}
      buttons={
        <NavigationButtons
          prev
          confirm={Boolean(chosen)}
          onCancel={close}
          onOK={() => open('OryneOTAConnect', { device: chosen })}
        />
      }
    >
      <Touchable onPress={() => open('OryneOTAMacFlow')}>
        <CentredText style={stepStyles.note}>{i18n.t('OryneCouldNotFind')}</CentredText>
        <CentredText style={stepStyles.note}>
          {i18n.t('OrynPutOryneBackToChargingCase')}
        </CentredText>
        <CentredText style={[stepStyles.note, stepStyles.link]}>
          {i18n.t('OryneClickAlert')}
        </CentredText>
      </Touchable>
      <View style={[styles.list, !chosen && styles.empty]}>
        {!chosen && (isFinished ? <TryAgain onPress={scan} /> : <Busy />)}
        {found.map((earbud) => (
          <Pressable
            key={earbud.uuid ?? earbud.name}
            role="radio"
            aria-checked={earbud === chosen}
            style={[styles.row, earbud === chosen && styles.chosen]}
            onPress={() => setPressed(earbud.name)}
          >
            <Text style={stepStyles.text}>{earbud.name}</Text>
          </Pressable>
        ))}
      </View>
    </StepPage>
  );
}

/**
 * Not scaled by zoom. The list keeps 3 * 44 = 132 even when empty and grows from the fourth row
 * on.
 */
const ROW = 44;

const styles = StyleSheet.create({
  // Rows that come don't move those that are there.
  list: { alignSelf: 'stretch', minHeight: 3 * ROW },
  empty: { alignItems: 'center', justifyContent: 'center' },
  row: { justifyContent: 'center', height: ROW, borderRadius: mixin.zoom(12) },
  chosen: { backgroundColor: '#e6e8eb' },
});
