// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { WidgetColor, WidgetType, type SlotWidgetName } from '@/app/config/faceWidgets';
import { createAppStore } from '@/app/store/createAppStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WatchFaceDesign } from '@/app/store/types/watchface';
import {
  activeZoneTime,
  createDisabledAction as remove,
  createPressAction as press,
  createTapAction,
  directlySet,
  replaceWatchfaceShow,
  resetWatchface,
  setWatchfaceShowImg,
  setZoneTime,
} from './designActions';
import { hasContent } from './savedDesigns';
import { slotPoints } from './structures';
import { transform } from './transform';

const [HEXAGON, SQUARE, DIAMOND, PAIR] = [0, 1, 2, 4];

let store: ReturnType<typeof createAppStore>['store'];
beforeEach(() => {
  ({ store } = createAppStore());
  run(resetWatchface());
});

const run = (...steps: StoreOperation[]) => steps.forEach((step) => store.dispatch(step));
const design = () => store.getState().cache.watchface;
const flagsOn = () =>
  Object.entries(store.getState().cache.watchfaceConfig)
    .flatMap(([name, value]) => (value ? [name] : []))
    .sort();
const slots = () =>
  design().tapHeres?.map((slot) => (slot === null ? 'reserved' : (slot?.name ?? 'free')));

function place(name: SlotWidgetName, slot: number) {
  const point = slotPoints(design().struct ?? -1, 240)[slot] ?? { x: 0, y: 0 };
  run(press(name, 0), createTapAction(slot, point));
}

test('the home time zone takes the slots of its side, unless a widget lies there', () => {
  const onBlocked = vi.fn();
  run(press('struct', HEXAGON));
  place('cal', 5);
  run(press('zone', 0), activeZoneTime(0, onBlocked));
  expect(onBlocked).toHaveBeenCalledOnce();
  expect(slots()).toEqual(['free', 'free', 'free', 'free', 'free', 'cal']);

  run(activeZoneTime(1, onBlocked), setZoneTime('#fe0100'));
  expect(slots()).toEqual(['free', 'free', 'reserved', 'reserved', 'free', 'cal']);
  expect(design().zoneTime).toEqual({ name: 'zone', type: 1, color: '#fe0100' });

  run(remove('zone'));
  expect(slots()).toEqual(['free', 'free', 'free', 'free', 'free', 'cal']);
  expect([design().zoneTime, flagsOn()]).toEqual([undefined, ['cal', 'struct']]);
});

test.each<[string, StoreOperation, string[]]>([
  ['another widget', press('cal', 0), ['cal', 'canTap', 'date', 'struct', 'temp', 'zone']],
  ['its own button', remove('step'), ['date', 'struct', 'zone']],
  ['the removal of a widget', remove('date'), ['struct', 'zone']],
  ['the removal of the zone', remove('zone'), ['date', 'struct']],
  ['the removal of the structure', remove('struct'), []],
  ['a dial', directlySet('dial'), ['canTap', 'date', 'dial', 'step', 'struct', 'temp', 'zone']],
])('what is left of a waiting widget after %s', (_, step, flags) => {
  run(press('struct', PAIR));
  place('date', 0);
  run(press('zone', 0), activeZoneTime(0, vi.fn()), setZoneTime('#fe0100'), press('step', 0), step);
  expect(flagsOn()).toEqual(flags);
});

test('the editor begins with the shown design, and leaves it alone until it is confirmed', () => {
  run(setWatchfaceShowImg({ wallpaper: 3 }), resetWatchface(), directlySet('hand'));
  run(press('struct', SQUARE));
  place('cal', 1);
  run(press('zone', 0), activeZoneTime(0, vi.fn()), setZoneTime('#fe0100'));
  run(replaceWatchfaceShow());

  run(resetWatchface(), remove('struct'));
  expect(design()).toEqual({ background: { wallpaper: 3 }, hand: 0, struct: -1 });
  expect(flagsOn()).toEqual(['hand']);

  run(resetWatchface());
  expect(slots()).toEqual(['reserved', 'cal', 'free', 'reserved']);
  expect(flagsOn()).toEqual(['cal', 'hand', 'struct', 'zone']);
});

const at = (x: number, y: number) => ({ posX: expect.closeTo(x), posY: expect.closeTo(y) });
const zone = { type: WidgetType.HOME_TIME_ZONE, predefineColor: 2, predefinePosition: 1 };

test.each([
  [
    'halvo',
    [
      { type: WidgetType.STEP, ...at(120, 62.4) },
      { type: WidgetType.WEATHER, ...at(62.4, 120) },
      { type: WidgetType.SECOND_POINT },
      zone,
    ],
  ],
  [
    'corvik3',
    [
      { type: WidgetType.STEP, ...at(195, 101.4), predefineColor: WidgetColor.YELLOW },
      { type: WidgetType.WEATHER, ...at(101.4, 195) },
      { type: WidgetType.HAND, ...at(195, 195), configId: 2, predefineColor: WidgetColor.ORANGE },
      zone,
    ],
  ],
  ['dashel2', [{ type: WidgetType.SECOND_POINT }, zone]],
])('what a %s is sent of a saved design', (deviceType, widgets) => {
  run(press('struct', DIAMOND), directlySet('hand', 3), directlySet('dial', 7));
  place('weather', 3);
  place('step', 0);
  run(press('zone', 0), activeZoneTime(1, vi.fn()), setZoneTime('#fe0100'));
  const saved = JSON.parse(JSON.stringify(design())) as WatchFaceDesign;
  expect(transform(saved, deviceType)).toStrictEqual(widgets);
});

test.each<[WatchFaceDesign, boolean]>([
  [{ struct: 4, tapHeres: [undefined, null], dial: -1, hand: -1 }, false],
  [{ dial: 0 }, true],
  [{ hand: 0 }, true],
  [{ background: { wallpaper: 0 } }, true],
  [{ zoneTime: { name: 'zone', type: 0, color: '#fe0100' } }, true],
])('whether %j is worth saving', (shown, isWorth) => {
  expect(hasContent(shown)).toBe(isWorth);
});
