import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import type { SnapLook } from './SnapLook';
import { SnapRow } from './SnapRow';
import { SnapTrack, spareRows } from './SnapTrack';
import type { SnapTrackHandle } from './SnapTrackProps';

/** A list that goes round holds its items this often; nobody turns it to the end. */
const TURNS = 101;

export interface SnapListHandle {
  /** Moves to an item and reports it, as if it had been pressed. */
  snapTo: (item: number) => void;
}

interface SnapListProps {
  ref?: Ref<SnapListHandle>;
  count: number;
  /** The chosen item. The list follows a change of it without a report. */
  index: number;
  itemSize: number;
  /** Room along the axis. */
  length: number;
  horizontal?: boolean;
  cyclic?: boolean;
  look?: SnapLook;
  label: string;
  valueText: (item: number) => string;
  renderItem: (item: number, chosen: boolean) => ReactNode;
  /** An item was pressed or aimed at by a throw: it counts while the list still glides to it. */
  onChoose: (item: number) => void;
  /** An item passes the middle or begins there. */
  onPass?: (item: number) => void;
  onPressChosen?: (item: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Rows or columns that scroll freely and come to rest with one in the middle; only those near it are drawn. */
export function SnapList(props: SnapListProps) {
  const { ref, count, index, itemSize, length, horizontal = false, cyclic = false } = props;
  const turns = cyclic && count > 1 ? TURNS : 1;
  const places = count * turns;
  const inside = (place: number) => Math.max(Math.min(place, places - 1), 0);
  const wanted = inside(Math.floor(turns / 2) * count + index);

  const track = useRef<SnapTrackHandle>(null);
  const [centre, setCentre] = useState(wanted);
  const [isHeld, setIsHeld] = useState(false);
  const [position] = useState(() => new Animated.Value(wanted * itemSize));
  /** Where the list rests or is going, the item that passed last, and the one last told to the caller. */
  const at = useRef({ aim: wanted, passed: -1, told: index });

  const choose = (place: number) => {
    setIsHeld(false);
    at.current.aim = place;
    const item = place % count;
    if (count === 0 || at.current.told === item) return;
    at.current.told = item;
    props.onChoose(item);
  };
  const go = (place: number) => {
    track.current?.glideTo(place);
    choose(place);
  };
  const press = (place: number) => {
    if (place === at.current.aim) props.onPressChosen?.(place % count);
    else go(place);
  };
  const move = (to: number) => {
    const place = inside(Math.round(to / itemSize));
    if (place === at.current.passed) return;
    at.current.passed = place;
    setCentre(place);
    props.onPass?.(place % count);
  };

  const moved = useEffectEvent(move);
  const begin = useEffectEvent(() => move(wanted * itemSize));
  useEffect(() => {
    begin();
    const id = position.addListener(({ value }) => moved(value));
    return () => position.removeListener(id);
  }, [position]);

  const pressNow = useRef(press);
  const before = useRef({ count, itemSize, index });
  useLayoutEffect(() => {
    pressNow.current = press;
    const old = before.current;
    before.current = { count, itemSize, index };
    const otherRows = old.count !== count || old.itemSize !== itemSize;
    if (!otherRows && (old.index === index || at.current.aim % count === index)) return;
    at.current.aim = wanted;
    at.current.told = index;
    if (otherRows) track.current?.jumpTo(wanted);
    else track.current?.glideTo(wanted);
  });
  const pressRow = useCallback((place: number) => pressNow.current(place), []);
  useImperativeHandle(ref, () => ({ snapTo: (item) => go(inside(item)) }));

  // Under a finger the row in the middle stands out, and from then on the one that counts, also on its way there.
  const isChosen = (place: number) =>
    isHeld
      ? place === centre
      : place % count === index && (turns === 1 || 2 * Math.abs(place - centre) <= count);

  const reach = Math.ceil(length / itemSize / 2) + spareRows;
  const rows = [];
  for (let place = inside(centre - reach); place <= centre + reach && place < places; place++)
    rows.push(
      <SnapRow
        key={place}
        place={place}
        item={place % count}
        chosen={isChosen(place)}
        horizontal={horizontal}
        itemSize={itemSize}
        position={position}
        look={props.look}
        renderItem={props.renderItem}
        onPress={pressRow}
      />,
    );

  return (
    <SnapTrack
      ref={track}
      horizontal={horizontal}
      length={length}
      itemSize={itemSize}
      count={places}
      firstRow={wanted}
      position={position}
      onAim={(place) => (place === undefined ? setIsHeld(true) : choose(place))}
      onStep={(by) => go(inside(at.current.aim + by))}
      onActivate={() => press(at.current.aim)}
      label={props.label}
      valueText={count > 0 ? props.valueText(index) : ''}
      style={props.style}
    >
      {rows}
    </SnapTrack>
  );
}
