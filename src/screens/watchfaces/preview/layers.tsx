/*
 * Draws the parts of a design, each as a layer of its own: the face, the widgets with the home
 * time, the hands and a rim. A design stores positions, which are looked up in the palette of the
 * device type; sizes are fractions of `width`, so the same design fits a preview of another size.
 * Pictures go through `LayerPicture`, which makes a capture wait for them and draws nothing for
 * undefined.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WidgetPosition } from '@/app/config/faceWidgets';
import { halvoHands } from '@/app/config/pictures/faces/hands';
import { structurePictures } from '@/app/config/pictures/faces/structures';
import { wallpapers } from '@/app/config/pictures/faces/wallpapers';
import type { Point, SlotWidget, WatchFaceDesign } from '@/app/store/types/watchface';
import { isCorvik3 } from '@/device/products';
import { slotPoints } from '@/services/faces/design/structures';
import { isChosen } from '@/services/faces/design/transform';
import { i18n, themes } from '@/ui';
import { around, circle } from './geometry';
import { LayerPicture } from './LayerPicture';
import { getWidgetPalette } from './palette';

export interface LayerProps {
  design: WatchFaceDesign;
  deviceType: string;
  width: number;
}

/** Background and dial: the picture that the watch is sent. */
export function FaceLayer({ ref, design, deviceType, width }: LayerProps & { ref: Ref<View> }) {
  // No dial becomes -1, a position that no list has, so the lookup gives undefined and no picture.
  // Position 0 is a real dial.
  const { background, dial = -1 } = design;
  // The background is either a picture with a `uri` or a position in the app's wallpapers: `{
  // wallpaper: 6 }` is the seventh. The dial comes after it and so lies on top.
  return (
    <View ref={ref} collapsable={false} style={[styles.face, circle(width)]}>
      {background && (
        <LayerPicture
          source={'uri' in background ? background.uri : wallpapers[background.wallpaper]}
        />
      )}
      <LayerPicture source={getWidgetPalette(deviceType).options.dial[dial]} />
    </View>
  );
}

/** The widgets in their slots; the editor shows the slots too. */
export function StructLayer({ onlyShow, ...props }: LayerProps & { onlyShow: boolean }) {
  const { struct } = props.design;
  // Without a structure there are no slots, so the home time isn't drawn either, even if the
  // design has one.
  if (!isChosen(struct)) return null;
  return (
    <>
      {!onlyShow && <LayerPicture source={structurePictures[struct]} />}
      <ShowView {...props} points={slotPoints(struct, props.width)} />
    </>
  );
}

function ShowView({ design, deviceType, width, points }: LayerProps & { points: Point[] }) {
  const { zoneTime, tapHeres } = design;
  // `size` is a fraction of the width: at a width of 300, 0.1 gives a font size of 30 and a line
  // height of 34.5.
  const line = (size: number) => ({
    color: zoneTime?.color,
    fontSize: size * width,
    lineHeight: 1.15 * size * width,
    ...themes.face.Medium,
  });
  // The home time stands a fifth of the width from the top or the bottom edge. Its city and its
  // time are a fixed sample; nothing is calculated from a zone.
  return (
    <>
      {zoneTime && (
        <View
          style={[
            styles.zone,
            { [zoneTime.type === WidgetPosition.TOP ? 'top' : 'bottom']: 0.2 * width },
          ]}
        >
          <Text style={line(0.05)}>{i18n.t('LOS ANGELES')}</Text>
          <Text style={line(0.1)}>7:08</Text>
        </View>
      )}
      {points.map((point, slot) => {
        // `tapHeres` and `points` share the slot as index. `point` is set after the widget is
        // spread, so the place worked out for this width replaces the one stored with the widget.
        const widget = tapHeres?.[slot];
        return (
          widget && (
            <WidgetIcon
              key={slot}
              {...widget}
              point={point}
              size={0.2 * width}
              deviceType={deviceType}
            />
          )
        );
      })}
    </>
  );
}

/**
 * `name` picks the list of pictures and `type` the position in it.
 */
const WidgetIcon = (props: SlotWidget & { size: number; deviceType: string }) => (
  <LayerPicture
    source={getWidgetPalette(props.deviceType).options[props.name][props.type]}
    style={around(props.point, props.size)}
  />
);

/**
 * The picture fills the layer and turns about its middle, so it stays centred. Positive degrees go
 * clockwise.
 */
const turned = (degrees: number) => [
  StyleSheet.absoluteFill,
  { transform: [{ rotate: `${degrees}deg` }] },
];

/** A Halvo's hour and minute hands are real ones, and always there. */
export function HandsLayer({ design: { hand = -1 }, deviceType }: LayerProps) {
  // A Corvik3's hands are a single picture from its palette. `hand` is optional there because only
  // some palettes have such a list.
  if (isCorvik3(deviceType))
    return (
      <LayerPicture source={getWidgetPalette(deviceType).options.hand?.[hand]} style={turned(60)} />
    );
  // The design's choice only decides whether the second hand is drawn. The hour hand comes last
  // and lies on top.
  return (
    <>
      {isChosen(hand) && <LayerPicture source={halvoHands.second} style={turned(60)} />}
      <LayerPicture source={halvoHands.minute} style={turned(45)} />
      <LayerPicture source={halvoHands.hour} style={turned(-45)} />
    </>
  );
}

export const RimLayer = ({ design, width }: LayerProps) =>
  !isChosen(design.dial) && <View style={[styles.rim, circle(width)]} />;

const styles = StyleSheet.create({
  face: { overflow: 'hidden', backgroundColor: themes.color.white },
  zone: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  rim: { position: 'absolute', borderWidth: 2, borderColor: themes.color.borderColor },
});
