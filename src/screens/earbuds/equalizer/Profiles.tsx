/*
 * Lets the user pick a preset or an own profile from a sliding row, switch between the two lists
 * and save the current sound under a name. What is chosen comes in as props from the control,
 * while the own profiles are read from the store. Choices go back to the control, and the result
 * returns as new props.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { equalizerPictures as pictures } from '@/app/config/pictures';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { mixin, themes, Toast, Touchable } from '@/ui';
import { askText } from '@/ui/alerts/askText';
import { SnapList } from '@/ui/snapList/SnapList';
import type { EqualizerControl, EqualizerView } from './EqualizerControl';
import { EqualizerPresets } from './EqualizerPresets';
import { colors } from './look';

/**
 * Both the item size told to the list and the widest a name may be, so that a long name is cut
 * instead of reaching into the next cell.
 */
const CELL = 120;

/**
 * A label of up to 12 characters is set at 14 and a longer one at 9, to fit the fixed width of
 * 108. Leaving out onPress makes the button inert.
 */
function ModeButton({
  label,
  isLit,
  onPress,
}: {
  label: string;
  isLit: boolean;
  onPress?: () => void;
}) {
  return (
    <Touchable
      accessibilityLabel={label}
      aria-selected={isLit}
      hitSlop={4}
      style={styles.mode}
      onPress={onPress}
    >
      <Image
        source={isLit ? pictures.buttonOn : pictures.buttonOff}
        style={StyleSheet.absoluteFill}
      />
      <Text style={[styles.modeText, { fontSize: label.length < 13 ? 14 : 9 }]}>{label}</Text>
    </Touchable>
  );
}

type ProfilesProps = Omit<EqualizerView, 'levels'> & { control: EqualizerControl };

/** The presets or the own profiles to choose from, and the buttons to change between them and to save one. */
export const Profiles = memo(function Profiles({
  control,
  isOn,
  isPreset,
  index,
  aim,
}: ProfilesProps) {
  const { width } = useWindowDimensions();
  const own = useSelector(({ local }: RootState) => local.equalizer.customProfiles);
  // Both index and aim count within this list, so their meaning changes with isPreset. Preset
  // names are translation keys; own names are shown as stored.
  const names = isPreset
    ? EqualizerPresets.map(({ name }) => i18n.t(name))
    : own.map(({ name }) => name);
  const chosenColor = isOn ? colors.on : colors.off;
  // Also lights the button of the own profiles, as both need the equalizer on and no preset
  // chosen.
  const canSave = isOn && !isPreset;

  const save = async () => {
    // Taken before the dialog opens, so that it is made from the control as it is at the press and
    // not after the wait.
    const keep = control.keeper();
    const name = await askText({
      title: i18n.t('inputCustomProfile'),
      message: '',
      cancel: 'Cancel',
      ok: 'OK',
      start: names[aim],
      field: { selectTextOnFocus: true },
    });
    // Without a name nothing is kept and no message appears. With one, keep runs first, and the
    // toast shows only if it refuses.
    if (name !== undefined && !keep(name)) Toast.show(i18n.t('exceedCharacterAlert'));
  };

  // The list is placed by aim, but only the name at index gets the chosen colour, so the two may
  // differ for a while. The marker stays centred above as the row slides, and when the equalizer
  // is off the row takes no touches.
  return (
    <View>
      <Image source={isOn ? pictures.knobOn : pictures.knobOff} style={styles.marker} />
      <View pointerEvents={isOn ? 'auto' : 'none'}>
        <SnapList
          horizontal
          count={names.length}
          index={aim}
          itemSize={CELL}
          length={width}
          label={i18n.t('soundProfileLabel')}
          valueText={(item) => names[item] ?? ''}
          onChoose={control.scrollTo}
          style={styles.carousel}
          renderItem={(item) => (
            <Text
              numberOfLines={1}
              style={[styles.name, { color: item === index ? chosenColor : colors.other }]}
            >
              {` ${names[item]} `}
            </Text>
          )}
        />
      </View>
      <View style={styles.buttons}>
        <ModeButton
          label={i18n.t('OrynePreset')}
          isLit={isOn && isPreset}
          onPress={isOn ? () => control.showMode(true) : undefined}
        />
        <Touchable
          accessibilityLabel={i18n.t('saveProfileLabel')}
          onPress={canSave ? () => void save() : undefined}
        >
          <Image source={canSave ? pictures.save : pictures.saveUnavailable} style={styles.save} />
        </Touchable>
        <ModeButton
          label={i18n.t('OryneCustom')}
          isLit={canSave}
          onPress={isOn ? () => control.showMode(false) : undefined}
        />
      </View>
    </View>
  );
});

const { zoom } = mixin;

const styles = StyleSheet.create({
  marker: { alignSelf: 'center', width: 12, height: 12, marginTop: zoom(4), marginBottom: -6 },
  carousel: { height: 40 },
  name: { ...themes.face.Bold, maxWidth: CELL, fontSize: 16, lineHeight: 22 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginBottom: zoom(8),
  },
  mode: { width: 108, height: 36, alignItems: 'center', justifyContent: 'center' },
  modeText: { ...themes.face.Bold, color: themes.color.white },
  save: { width: 44, height: 44 },
});
