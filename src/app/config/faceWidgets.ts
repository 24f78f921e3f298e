/** What a widget of a custom face shows, as the watch counts it. */
export enum WidgetType {
  TIME,
  GOALS,
  GPS,
  BLUETOOTH,
  CALORIE,
  BATTERY,
  HAND,
  DIAL,
  HEART_RATE,
  STEP,
  DISTANCE,
  WEATHER,
  DATE,
  HOME_TIME_ZONE,
  ACTIVE_MINUTE,
  SECOND_POINT,
}

export enum WidgetPosition {
  TOP,
  BOTTOM,
}

export enum WidgetColor {
  WHITE,
  BLACK,
  RED,
  ORANGE,
  GREEN,
  BLUE,
  PURPLE,
  PINK,
  YELLOW,
}

/** One widget that the watch draws over the picture of a custom face. */
export interface WidgetConfig {
  type: WidgetType;
  /** Its centre. A Halvo's face is 240 wide, a Corvik3's 390. */
  posX?: number;
  posY?: number;
  predefineColor?: number;
  /** The style of a Corvik3's hands. */
  configId?: number;
  predefinePosition?: WidgetPosition;
}

// An agreed name without a caller here.
export const WIDGET_NAME_STRUCT = 'struct';

export const WIDGET_NAME_TIME = 'time';
export const WIDGET_NAME_GOAL = 'goal';
export const WIDGET_NAME_GPS = 'gps';
export const WIDGET_NAME_BLUEBOOTH = 'bluebooth';
export const WIDGET_NAME_CAL = 'cal';
export const WIDGET_NAME_BATTERY = 'battery';
export const WIDGET_NAME_HAND = 'hand';
export const WIDGET_NAME_HAND_Halvo = 'hand-halvo';
export const WIDGET_NAME_HAND_Corvik3 = 'hand-corvik3';
export const WIDGET_NAME_DIAL = 'dial';
export const WIDGET_NAME_HRATE = 'hrate';
export const WIDGET_NAME_STEP = 'step';
export const WIDGET_NAME_DISTANCE = 'distance';
export const WIDGET_NAME_WEATHER = 'weather';
export const WIDGET_NAME_DATE = 'date';
export const WIDGET_NAME_ZONE = 'zone';
export const WIDGET_NAME_MINUTE = 'minute';

/** What the designer's widgets are to the watch. The structure only places them, and isn't sent. */
export const nameToIndex = {
  [WIDGET_NAME_TIME]: WidgetType.TIME,
  [WIDGET_NAME_GOAL]: WidgetType.GOALS,
  [WIDGET_NAME_GPS]: WidgetType.GPS,
  [WIDGET_NAME_BLUEBOOTH]: WidgetType.BLUETOOTH,
  [WIDGET_NAME_CAL]: WidgetType.CALORIE,
  [WIDGET_NAME_BATTERY]: WidgetType.BATTERY,
  [WIDGET_NAME_HAND]: WidgetType.SECOND_POINT,
  [WIDGET_NAME_HAND_Halvo]: WidgetType.SECOND_POINT,
  [WIDGET_NAME_HAND_Corvik3]: WidgetType.HAND,
  [WIDGET_NAME_DIAL]: WidgetType.DIAL,
  [WIDGET_NAME_HRATE]: WidgetType.HEART_RATE,
  [WIDGET_NAME_STEP]: WidgetType.STEP,
  [WIDGET_NAME_DISTANCE]: WidgetType.DISTANCE,
  [WIDGET_NAME_WEATHER]: WidgetType.WEATHER,
  [WIDGET_NAME_DATE]: WidgetType.DATE,
  [WIDGET_NAME_ZONE]: WidgetType.HOME_TIME_ZONE,
  [WIDGET_NAME_MINUTE]: WidgetType.ACTIVE_MINUTE,
} as const;

/** The widgets that the designer puts into the slots of a structure. */
export type SlotWidgetName =
  'cal' | 'battery' | 'hrate' | 'step' | 'distance' | 'weather' | 'date' | 'minute';

/** All that the designer has a button for. */
export type WidgetName = SlotWidgetName | 'struct' | 'hand' | 'dial' | 'zone';

/** On a Corvik3 a widget has a colour of its own. */
export const nameToColorNum: Partial<Record<SlotWidgetName, WidgetColor>> = {
  [WIDGET_NAME_CAL]: WidgetColor.RED,
  [WIDGET_NAME_BATTERY]: WidgetColor.BLUE,
  [WIDGET_NAME_HRATE]: WidgetColor.RED,
  [WIDGET_NAME_STEP]: WidgetColor.YELLOW,
  [WIDGET_NAME_DISTANCE]: WidgetColor.GREEN,
  [WIDGET_NAME_DATE]: WidgetColor.PURPLE,
  [WIDGET_NAME_MINUTE]: WidgetColor.YELLOW,
};

/** The colours of the home time zone; a colour's position is its `WidgetColor`. */
export const WIDGET_COLORS = [
  '#f6fffa',
  '#20222a',
  '#fe0100',
  '#ffb101',
  '#00ffbc',
  '#38a8e7',
  '#7419bf',
  '#d901ff',
];

/** Style and colour of the Corvik3's hands, in the order of their pictures. */
export const handConfig = [
  { type: 0, color: WidgetColor.BLUE },
  { type: 2, color: WidgetColor.RED },
  { type: 0, color: WidgetColor.GREEN },
  { type: 2, color: WidgetColor.ORANGE },
  { type: 0, color: WidgetColor.PURPLE },
  { type: 2, color: WidgetColor.YELLOW },
  { type: 1, color: WidgetColor.BLUE },
  { type: 1, color: WidgetColor.GREEN },
  { type: 1, color: WidgetColor.PURPLE },
  { type: 1, color: WidgetColor.RED },
  { type: 1, color: WidgetColor.ORANGE },
  { type: 1, color: WidgetColor.YELLOW },
];
