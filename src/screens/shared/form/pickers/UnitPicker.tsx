/*
 * Keeps a draft of a number and its unit until the person confirms. Switching the unit converts
 * the draft and swaps the wheel's items, but touches neither the watch nor the store. Confirming
 * tells the watch first, then changes the system in the store, then hands over the value and
 * closes.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { changeSystem } from '@/services/account/profile/measurementSystem';
import type { EditorProps } from '../EditorProps';
import { UnitSwitch } from './UnitSwitch';
import { PickerFrame, Wheel, type WheelItem } from './WheelPicker';

interface UnitPickerProps extends Omit<EditorProps<number>, 'defaultValue'> {
  texts: Record<MeasurementSystem, string>;
  /**
   * Called once, on mount, with the unit that the store holds then; its result must already be in
   * that unit.
   */
  startIn: (unit: MeasurementSystem) => number;
  itemsIn: (unit: MeasurementSystem) => readonly WheelItem<number>[];
  convert: (value: number, from: MeasurementSystem, to: MeasurementSystem) => number;
  /** What the system is changed with. */
  by: 'heightOrWeight' | 'distance';
}

/** A wheel with a choice of the measurement system, which then holds for the whole app. */
export function UnitPicker(props: UnitPickerProps) {
  const { label, closeMenu } = props;
  const dispatch = useDispatch<AppDispatch>();
  const before = useSelector(({ local }: RootState) => local.unit);
  const [unit, setUnit] = useState(before);
  const [value, setValue] = useState(() => props.startIn(unit));
  // Refs rather than state, because a `confirm` that is still waiting has to see changes made
  // after its render.
  const isConfirmed = useRef(false);
  const isLeft = useRef(false);
  useEffect(
    () => () => {
      isLeft.current = true;
    },
    [],
  );

  // Converts what the wheel holds now, so a turned value isn't lost. `value` and `unit` change
  // together, since a number means nothing without its unit.
  const changeUnit = (to: MeasurementSystem) => {
    if (to === unit) return;
    setValue(props.convert(value, unit, to));
    setUnit(to);
  };
  const confirm = async () => {
    if (isConfirmed.current) return;
    isConfirmed.current = true;
    // A distance skips this when the unit is unchanged; a height or weight goes through it even
    // then.
    if (unit !== before || props.by !== 'distance') {
      // The watch may take its time, and the person theirs to think again.
      await ble.setUnit(unit);
      // Cancelled or unmounted during the wait: the watch gets its former unit back, and neither
      // the store nor the page hears of the draft.
      if (isLeft.current) return void ble.setUnit(before);
      await dispatch(changeSystem(unit, props.by));
    }
    props.onConfirm(value);
    closeMenu();
  };
  return (
    <PickerFrame
      label={label}
      aside={<UnitSwitch texts={props.texts} unit={unit} onChange={changeUnit} />}
      onConfirm={() => void confirm()}
      onCancel={() => {
        // Set at once rather than left to the unmount, so a pending `confirm` sees it however long
        // closing takes.
        isLeft.current = true;
        closeMenu();
      }}
    >
      <Wheel
        key={unit}
        label={label}
        items={props.itemsIn(unit)}
        value={value}
        onChange={setValue}
      />
    </PickerFrame>
  );
}
