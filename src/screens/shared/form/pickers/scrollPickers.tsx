import { useState } from 'react';
import { mixin, MultiPicker, Picker } from '@/ui';
import type { EditorProps } from '../EditorProps';
import { pickerStyles } from '../styles';
import { PickerFrame } from './WheelPicker';

type Texts = readonly string[];

interface ScrollPickerProps extends EditorProps<Texts, string[]> {
  /** The texts of one wheel, or a list of them for each wheel. */
  componentOptions: Texts | readonly Texts[];
}

interface Bounds {
  /** With one decimal at most. */
  minNum?: number;
  maxNum?: number;
}

interface Offer {
  wheels: readonly Texts[];
  chosen: Texts;
}

interface ScrollWheelsProps extends ScrollPickerProps {
  /** Of a lone wheel, and of each of several. */
  widths: [alone: number, shared: number];
  limit?: (offer: Offer) => Offer;
}

function ScrollWheels(props: ScrollWheelsProps) {
  const { label, componentOptions: options, widths, closeMenu, limit = (offer) => offer } = props;
  const [turned, setTurned] = useState(props.defaultValue ?? []);
  const all = (Array.isArray(options[0]) ? options : [options]) as readonly Texts[];
  const { wheels, chosen } = limit({ wheels: all, chosen: turned });
  const width = mixin.zoom(widths[wheels.length > 1 ? 1 : 0]);
  const confirm = () => {
    props.onConfirm([...chosen]);
    closeMenu();
  };
  return (
    <PickerFrame label={label} onConfirm={confirm} onCancel={closeMenu}>
      <MultiPicker
        selectedValue={chosen}
        onValueChange={(values) => setTurned(limit({ wheels: all, chosen: values }).chosen)}
      >
        {wheels.map((texts, place) => (
          <Picker
            key={place}
            accessibilityLabel={wheels.length > 1 ? `${label} ${place + 1}` : label}
            style={[pickerStyles.wheels, { width }]}
            itemStyle={pickerStyles.item}
          >
            {texts.map((text) => (
              <Picker.Item key={text} label={text} value={text} />
            ))}
          </Picker>
        ))}
      </MultiPicker>
    </PickerFrame>
  );
}

/** Hands back one text for each wheel; none when it had no value and wasn't turned. */
export const CustomScollPicker = (props: ScrollPickerProps) => (
  <ScrollWheels {...props} widths={[128, 54]} />
);

const digitOf = (tenth = '') => Number(tenth.at(-1));
const tenthOf = (bound: number) => Math.round(bound * 10) % 10;

/** The tenths that the chosen whole number leaves between the bounds, and a pair that the wheels offer. */
function within({ minNum, maxNum }: Bounds, offer: Offer): Offer {
  const [wholes, allTenths, third] = offer.wheels;
  if (!wholes || !allTenths || third || (minNum ?? maxNum) === undefined) return offer;
  const whole = wholes.find((text) => text === offer.chosen[0]) ?? wholes[0] ?? '';
  const at = (bound: number | undefined, otherwise: number) =>
    bound !== undefined && Math.floor(bound) === Number(whole) ? tenthOf(bound) : otherwise;
  const tenths = allTenths.filter(
    (text) => digitOf(text) >= at(minNum, 0) && digitOf(text) <= at(maxNum, 9),
  );
  const tenth = tenths.find((text) => digitOf(text) === digitOf(offer.chosen[1])) ?? tenths[0];
  return { wheels: [wholes, tenths], chosen: [whole, tenth ?? ''] };
}

/** Wheels of whole numbers, as "38", and of tenths, as ". 4", that stay between two bounds. */
export const CustomScollLimitPicker = (props: ScrollPickerProps & Bounds) => (
  <ScrollWheels {...props} widths={[108, 84]} limit={(offer) => within(props, offer)} />
);
