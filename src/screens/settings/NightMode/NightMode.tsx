/*
 * Shows six looks of the clock as a radio group and puts the chosen one on the watch. The look in
 * use comes from useWatchSetting, which is given the call that reads it, and a tap goes through
 * its change function. A look is told by its mode and dial alone; its name serves for the picture,
 * the label and the key.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { nightModePictures } from '@/app/config/pictures/settings';
import type { WatchSettings } from '@/app/store/types/cache';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { mixin, themes, Touchable } from '@/ui';
import { FullPage } from '../parts/FullPage';
import { useClose } from '@/screens/shared/useClose';
import { useWatchSetting } from '../parts/useWatchSetting';

const [BLUE, GREEN, WHITE] = [1, 2, 3];

/**
 * The order here is the order on the page. The box is 280 wide and a cell 120 with a gap of 24, so
 * two fit (264) and three don't (408), which gives three rows of two.
 */
const looks = [
  { name: 'hasDialBlue', mode: BLUE, hasDial: true },
  { name: 'hasDialWhite', mode: WHITE, hasDial: true },
  { name: 'hasDialGreen', mode: GREEN, hasDial: true },
  { name: 'noDialBlue', mode: BLUE, hasDial: false },
  { name: 'noDialWhite', mode: WHITE, hasDial: false },
  { name: 'noDialGreen', mode: GREEN, hasDial: false },
] as const;

type Look = WatchSettings['nightMode'];
const isSame = (one: Look, other: Look) => one.mode === other.mode && one.hasDial === other.hasDial;

/** How the watch shows the time in the dark. */
export function NightMode() {
  const close = useClose();
  const { held, change } = useWatchSetting('nightMode', ble.getNightMode);
  // Tapping the look in use yields true and sends nothing; another look yields what setNightMode
  // returns. The two fields are picked out so that the name isn't sent along.
  const choose = ({ mode, hasDial }: Look) =>
    change((now) => isSame(now, { mode, hasDial }) || ble.setNightMode({ mode, hasDial }));
  return (
    <FullPage title={i18n.t('NIGHTMODE')} onClose={close}>
      <View style={styles.middle}>
        <View role="radiogroup" style={styles.looks}>
          {looks.map((look) => (
            <NightModeChoice
              key={look.name}
              name={look.name}
              isInUse={isSame(held, look)}
              onSelect={() => choose(look)}
            />
          ))}
        </View>
      </View>
    </FullPage>
  );
}

interface NightModeChoiceProps {
  name: keyof typeof nightModePictures;
  isInUse: boolean;
  onSelect: () => void;
}

const NightModeChoice = ({ name, isInUse, onSelect }: NightModeChoiceProps) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isInUse}
    accessibilityLabel={i18n.t('nightLooks')[name]}
    onPress={onSelect}
    style={styles.cell}
  >
    <Image source={nightModePictures[name]} style={styles.picture} />
    {isInUse && <View style={styles.ring} />}
  </Touchable>
);

const { zoom } = mixin;

/**
 * The ring is out of the flow, so its coming doesn't shift the picture. At 110 it reaches 5 beyond
 * the picture of 100 on each side, and the radius of 55, half its width, makes it round.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: zoom(50) },
  looks: {
    width: zoom(280),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: zoom(24),
  },
  cell: { width: zoom(120), height: zoom(120), alignItems: 'center', justifyContent: 'center' },
  picture: { width: zoom(100), height: zoom(100) },
  ring: {
    position: 'absolute',
    width: zoom(110),
    height: zoom(110),
    borderRadius: zoom(55),
    borderWidth: 3,
    borderColor: themes.color.red,
  },
});
