import {
  handConfig,
  nameToColorNum,
  nameToIndex,
  WIDGET_COLORS,
  WIDGET_NAME_HAND,
  WIDGET_NAME_HAND_Corvik3,
  WIDGET_NAME_ZONE,
  type WidgetConfig,
} from '@/app/config/faceWidgets';
import type { SlotWidget, WatchFaceDesign } from '@/app/store/types/watchface';
import { isCorvik3, isHalvo } from '@/device/products';

/** The width of the face on which a design's slots are measured. */
export const EDITOR_WIDTH = 240;
const CORVIK3_WIDTH = 390;

/** Whether a design's dial, hand or structure names one. */
export const isChosen = (position: number | undefined): position is number =>
  position !== undefined && position >= 0;

function inSlot({ name, point: { x, y } }: SlotWidget, deviceType: string): WidgetConfig[] {
  const type = nameToIndex[name];
  if (isHalvo(deviceType)) return [{ type, posX: x, posY: y }];
  if (!isCorvik3(deviceType)) return [];
  const larger = CORVIK3_WIDTH / EDITOR_WIDTH;
  const predefineColor = nameToColorNum[name];
  const color = predefineColor === undefined ? {} : { predefineColor };
  return [{ type, posX: larger * x, posY: larger * y, ...color }];
}

function hands(hand: number, deviceType: string): WidgetConfig {
  if (!isCorvik3(deviceType)) return { type: nameToIndex[WIDGET_NAME_HAND] };
  return {
    type: nameToIndex[WIDGET_NAME_HAND_Corvik3],
    posX: CORVIK3_WIDTH / 2,
    posY: CORVIK3_WIDTH / 2,
    configId: handConfig[hand]?.type,
    predefineColor: handConfig[hand]?.color,
  };
}

/** What the watch draws itself of a design. Background and dial reach it as a picture. */
export function transform(
  { tapHeres = [], hand, zoneTime }: WatchFaceDesign,
  deviceType: string,
): WidgetConfig[] {
  const widgets = tapHeres.flatMap((slot) => (slot ? inSlot(slot, deviceType) : []));
  if (isChosen(hand)) widgets.push(hands(hand, deviceType));
  if (zoneTime)
    widgets.push({
      type: nameToIndex[WIDGET_NAME_ZONE],
      predefineColor: WIDGET_COLORS.indexOf(zoneTime.color),
      predefinePosition: zoneTime.type,
    });
  return widgets;
}
