import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { nightModePictures } from '@/app/config/pictures/settings';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { mixin, themes, Touchable } from '@/ui';
import { FullPage } from '../parts/FullPage';
import { useClose } from '@/screens/shared/useClose';
import { useWatchSetting } from '../parts/useWatchSetting';

const [BLUE, GREEN, WHITE] = [1, 2, 3];

const looks = [
  { name: 'hasDialBlue', mode: BLUE, hasDial: true },
  { name: 'hasDialWhite', mode: WHITE, hasDial: true },
  { name: 'hasDialGreen', mode: GREEN, hasDial: true },
  { name: 'noDialBlue', mode: BLUE, hasDial: false },
  { name: 'noDialWhite', mode: WHITE, hasDial: false },
  { name: 'noDialGreen', mode: GREEN, hasDial: false },
] as const;

/** How the watch shows the time in the dark. */
export function NightMode() {
  const close = useClose();
  const stored = useWatchSetting('nightMode', ble.getNightMode);
  return (
    <FullPage title={i18n.t('NIGHTMODE')} onClose={close}>
      <View style={styles.middle}>
        <View role="radiogroup" style={styles.looks}>
          {looks.map(({ name, mode, hasDial }) => (
            <NightModeChoice
              key={name}
              name={name}
              isInUse={mode === stored.mode && hasDial === stored.hasDial}
              onSelect={() => void ble.setNightMode({ mode, hasDial })}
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
    onPress={() => isInUse || onSelect()}
    style={styles.cell}
  >
    <Image source={nightModePictures[name]} style={styles.picture} />
    {isInUse && <View style={styles.ring} />}
  </Touchable>
);

const { zoom } = mixin;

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
