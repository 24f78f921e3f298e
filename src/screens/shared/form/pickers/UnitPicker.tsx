import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import type { EditorProps } from '../EditorProps';
import { UnitSwitch } from './UnitSwitch';
import { PickerFrame, Wheel, type WheelItem } from './WheelPicker';

interface UnitPickerProps extends Omit<EditorProps<number>, 'defaultValue'> {
  texts: Record<MeasurementSystem, string>;
  startIn: (unit: MeasurementSystem) => number;
  itemsIn: (unit: MeasurementSystem) => readonly WheelItem<number>[];
  convert: (value: number, from: MeasurementSystem, to: MeasurementSystem) => number;
  /** Has the app and the watch take the system, before the page hears of the value. */
  commit: (unit: MeasurementSystem) => StoreOperation<Promise<unknown>>;
}

/** A wheel with a choice of the measurement system, which then holds for the whole app. */
export function UnitPicker(props: UnitPickerProps) {
  const { label, closeMenu } = props;
  const dispatch = useDispatch<AppDispatch>();
  const [unit, setUnit] = useState(useSelector(({ local }: RootState) => local.unit));
  const [value, setValue] = useState(() => props.startIn(unit));
  const isConfirmed = useRef(false);
  const isLeft = useRef(false);
  useEffect(
    () => () => {
      isLeft.current = true;
    },
    [],
  );

  const changeUnit = (to: MeasurementSystem) => {
    if (to === unit) return;
    setValue(props.convert(value, unit, to));
    setUnit(to);
  };
  const confirm = async () => {
    if (isConfirmed.current) return;
    isConfirmed.current = true;
    await dispatch(props.commit(unit));
    // The watch may take its time, and the person theirs to think again.
    if (isLeft.current) return;
    props.onConfirm(value);
    closeMenu();
  };
  return (
    <PickerFrame
      label={label}
      aside={<UnitSwitch texts={props.texts} unit={unit} onChange={changeUnit} />}
      onConfirm={() => void confirm()}
      onCancel={() => {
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
