/*
 * Lets the user see and change what the watch's buttons do. All data and calls to the watch sit in
 * useWatchButtons; this page only chooses between two views by its edited value. Without it, three
 * markers show the present functions and a press on one starts editing. With it, a single arrow
 * and a wheel appear, along with the press types and the cancel and confirm buttons.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { watchButtonPictures } from '@/app/config/pictures/settings';
import { CustomWatchButtonWhichOne as Slot } from '@/app/config/watchButtons';
import { i18n } from '@/i18n/i18n';
import { mixin, NavigationButtons, SafeAreaView, themes, Touchable } from '@/ui';
import { FullPage } from '../parts/FullPage';
import { useClose, useCloseWithoutWatch } from '@/screens/shared/useClose';
import {
  ButtonFunctionPicker,
  ButtonMarker,
  WatchWithButtons,
  type ButtonPlace,
} from './ButtonMarker';
import { HowItWorks } from './HowItWorks';
import { isOneTouch, useWatchButtons } from './useWatchButtons';

/**
 * Short and long press are separate slots on the same physical button, so four slots share three
 * places.
 */
const places: Record<Slot, ButtonPlace> = {
  [Slot.UP]: 'up',
  [Slot.DOWN]: 'down',
  [Slot.OTS_SHORT]: 'oneTouch',
  [Slot.OTS_LONG]: 'oneTouch',
};

/** What the three buttons of a Halvo do. */
export function CustomWatchButtons() {
  const close = useClose();
  // The hook calls close when the watch offers no functions or doesn't tell their values.
  const buttons = useWatchButtons(close);
  // The wheel is keyed by this slot, so going from short to long press mounts a fresh one with the
  // other list.
  const { edited } = buttons;
  const [explains, setExplains] = useState(false);
  useCloseWithoutWatch();

  // Drawing order matters here. The waiting layer comes last inside FullPage and so covers the
  // markers and the foot. The info button follows FullPage and lies above it, and the explanation
  // comes after both to cover the whole page.
  return (
    <View style={styles.page}>
      <FullPage title={i18n.t('CUSTOMWATCHBUTTONS')} onClose={close}>
        <View style={styles.middle}>
          <WatchWithButtons>
            {edited ? (
              <>
                <ButtonMarker place={places[edited.slot]} />
                <ButtonFunctionPicker
                  key={edited.slot}
                  place={places[edited.slot]}
                  selectItems={buttons.choicesOf(edited.slot)}
                  selectedValue={edited.choice}
                  onValueChange={buttons.choose}
                />
              </>
            ) : (
              [Slot.UP, buttons.shownPress, Slot.DOWN].map((slot) => (
                <ButtonMarker
                  key={slot}
                  place={places[slot]}
                  shown={buttons.functionOf(slot)}
                  onPress={() => buttons.edit(slot)}
                />
              ))
            )}
          </WatchWithButtons>
        </View>
        <View style={styles.foot}>
          {edited && (
            <>
              <Presses slot={edited.slot} onChoose={buttons.edit} />
              <NavigationButtons cancel confirm onCancel={buttons.cancel} onOK={buttons.confirm} />
            </>
          )}
        </View>
        {buttons.isLoading && (
          <View style={styles.waiting}>
            <ActivityIndicator role="progressbar" size="large" color={red} />
          </View>
        )}
      </FullPage>
      <SafeAreaView forceInset={themes.forceInset.top} style={styles.corner}>
        <Touchable
          accessibilityLabel={i18n.t('CWB_BRIEF_TITLE')}
          hitSlop={10}
          onPress={() => setExplains(true)}
        >
          <Image source={watchButtonPictures.info} style={styles.info} />
        </Touchable>
      </SafeAreaView>
      {explains && <HowItWorks onClose={() => setExplains(false)} />}
    </View>
  );
}

/** Only the one-touch button knows a long press. */
function Presses({ slot, onChoose }: { slot: Slot; onChoose: (slot: Slot) => void }) {
  // Up and down get one entry, which is checked and can't be pressed. For the one-touch button
  // both presses lead to buttons.edit, which starts again from the function known for that press:
  // a choice turned to on the wheel but not confirmed is dropped, even when the press tapped is
  // the one already checked.
  const presses = isOneTouch(slot) ? [Slot.OTS_SHORT, Slot.OTS_LONG] : [slot];
  return (
    <View role="radiogroup" style={styles.presses}>
      {presses.map((press) => (
        <Touchable
          key={press}
          accessibilityRole="radio"
          aria-checked={press === slot}
          onPress={isOneTouch(press) ? () => onChoose(press) : undefined}
          style={[styles.press, press === slot && { backgroundColor: black }]}
        >
          <Text style={[styles.pressText, press === slot && { color: white }]}>
            {i18n.t(press === Slot.OTS_LONG ? 'CWB_LONG_PRESS' : 'CWB_SHORT_PRESS')}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const { zoom } = mixin;
const { red, black, white } = themes.color;
const { small } = themes.fontSize;

/**
 * The foot has a fixed height even when it is empty, so the watch doesn't jump when editing starts
 * or ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  foot: { height: zoom(76) + 39, gap: zoom(16) },
  presses: { flexDirection: 'row', justifyContent: 'center', gap: zoom(14) },
  press: {
    minWidth: zoom(130),
    height: zoom(36),
    paddingHorizontal: zoom(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: zoom(18),
    borderColor: black,
  },
  pressText: { ...mixin.mediumFont(small), lineHeight: zoom(small + 4) },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  corner: { position: 'absolute', top: zoom(16) + 6, right: zoom(20) },
  info: { width: 27, height: 27 },
});
