/*
 * Draws the picture on the watch: the device's own face if one is shown, else the preset whose id
 * is in its memory. An own face is layered from its background picture, its widgets and, on the
 * halvo, the minute and hour hands. Times arrive as text from the caller, but the second hand
 * reads the device's clock while drawing, so it moves only when the caller renders again.
 */
import { useMemo, type CSSProperties } from 'react';
import {
  handConfig,
  nameToIndex,
  WIDGET_COLORS,
  WidgetPosition,
  WidgetType,
  type SlotWidgetName,
  type WidgetConfig,
} from '@/app/config/faceWidgets';
import { corvik3Hands, halvoHands } from '@/app/config/pictures/faces/hands';
import { corvik3Widgets, halvoWidgets } from '@/app/config/pictures/faces/widgets';
import { presetsOf } from '@/app/config/watchfaces';
import { isOfFormat, toBase64 } from '../../bitmaps/formats';
import type { Device } from '../../devices/Device';
import type { OwnFace } from '../../devices/OwnFaces';
import './shownFace.css';

/**
 * The presets depend on the product and on the 12-hour setting, so an id without a match there
 * gives undefined.
 */
const presetOf = ({ productId, memory }: Device) =>
  presetsOf(productId, memory.timeFormat.is12Hours).find(({ id }) => id === memory.watchFace);

/** Whether the watch shows a face of which there is a picture. */
export const hasShownFace = (device: Device): boolean => !!(device.faces.shown ?? presetOf(device));

interface ShownFaceProps {
  device: Device;
  /** The hours and minutes of its clock, and of that of its second city. */
  time: string;
  secondTime: string;
}

/** The watch's preset, or its own face with the widgets where it was told to put them. */
export function ShownFace(props: ShownFaceProps) {
  const { device } = props;
  // An own face goes before the preset; with neither, the frame stays empty.
  const { shown } = device.faces;
  const preset = presetOf(device);
  return (
    <div className="shownFace">
      {shown && <Own {...props} face={shown} />}
      {!shown && preset && <img src={String(preset.source)} alt={`Preset ${preset.id}`} />}
    </div>
  );
}

function Own({ device, time, secondTime, face }: ShownFaceProps & { face: OwnFace }) {
  const file = device.faces.pictureOf(face);
  // Encoding is kept until the file changes, since the watch face around it renders every second.
  // A file that isn't a BMP is labelled as PNG.
  const picture = useMemo(
    () => file && `data:image/${isOfFormat(file, 'bmp') ? 'bmp' : 'png'};base64,${toBase64(file)}`,
    [file],
  );
  const isHalvo = device.productId === 'halvo';
  // "10:30" becomes 10 and 30.
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  // Turns are fractions of a full circle, clockwise from the picture's upright position.
  const hand = (source: unknown, turns: number, name = '') => (
    <img key={name} src={String(source)} alt={name} style={{ rotate: `${turns}turn` }} />
  );

  function drawn(widget: WidgetConfig) {
    const { type, posX = 0, posY = 0, configId, predefineColor = 0 } = widget;
    // At 15 seconds past the minute, 15_000 / 60_000 is a quarter turn.
    if (type === WidgetType.SECOND_POINT)
      return hand(halvoHands.second, (device.now() % 60_000) / 60_000, 'Second hand');
    if (type === WidgetType.HAND) {
      // The place in handConfig is used as the index into corvik3Hands, so the two lists must keep
      // the same order.
      const at = handConfig.findIndex(
        (one) => one.type === configId && one.color === predefineColor,
      );
      // A fixed 60 degrees: these hands don't follow the time.
      return hand(corvik3Hands[at], 1 / 6, 'Hands');
    }
    if (type === WidgetType.HOME_TIME_ZONE) {
      // Each position other than TOP counts as the bottom, 20% from that edge.
      const side = widget.predefinePosition === WidgetPosition.TOP ? 'top' : 'bottom';
      return (
        <p key="zone" style={{ [side]: '20%', color: WIDGET_COLORS[predefineColor] }}>
          {device.memory.secondTimeZone.city} <big>{secondTime}</big>
        </p>
      );
    }
    const pictures = isHalvo ? halvoWidgets : corvik3Widgets;
    // Looks up the name by its number. A type without a picture for this product finds none, and
    // nothing is drawn.
    const name = (Object.keys(pictures) as SlotWidgetName[]).find(
      (one) => nameToIndex[one] === type,
    );
    // Positions are in units of a screen 240 wide on the halvo and 390 otherwise, on both axes:
    // 120 on the halvo and 195 elsewhere both give 50%.
    const part = (units: number) => `${(100 * units) / (isHalvo ? 240 : 390)}%`;
    const place: CSSProperties = { left: part(posX), top: part(posY) };
    return (
      name && (
        <img
          key={name}
          className="widget"
          src={String(pictures[name])}
          alt={`Widget ${name}`}
          style={place}
        />
      )
    );
  }

  // The hour hand moves on with the minutes: at 10:30 it stands at (10 + 0.5) / 12 = 0.875 of a
  // turn. From noon on it passes one full turn, which looks the same.
  return (
    <>
      <img src={picture} alt="Own face" />
      {face.widgets.map(drawn)}
      {isHalvo && hand(halvoHands.minute, minutes / 60, 'Minute hand')}
      {isHalvo && hand(halvoHands.hour, (hours + minutes / 60) / 12, 'Hour hand')}
    </>
  );
}
