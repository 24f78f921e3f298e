/*
 * Builds, for a device type, the pictures that each widget offers and the rows of buttons in the
 * editor. The layers use `options` to turn a stored position into a picture, and the buttons carry
 * the same lists, so both agree on what a position means. The order within a list is therefore
 * part of the saved designs: moving an entry would change how they look.
 */
import type { WidgetName } from '@/app/config/faceWidgets';
import type { Picture } from '@/app/config/pictures';
import { corvik3Dials } from '@/app/config/pictures/faces/corvik3Dials';
import { halvoDials } from '@/app/config/pictures/faces/halvoDials';
import { corvik3Hands } from '@/app/config/pictures/faces/hands';
import { corvik3Widgets, halvoWidgets } from '@/app/config/pictures/faces/widgets';
import { CORVIK3 } from '@/app/config/productIds';
import { i18n, type IconName } from '@/ui';

/** One button of the editor. */
export interface WidgetItem {
  name: WidgetName;
  icon: IconName;
  text: string | readonly string[];
  /** Its options are chosen on a page of their own. */
  page?: 'image';
  options?: readonly (Picture | IconName)[];
}

/**
 * Each entry holds the icon and the key of the text. `satisfies` demands an entry for each
 * `WidgetName` and still keeps the literal keys for `i18n.t`.
 */
const buttons = {
  struct: ['wfstructure', 'Structure'],
  cal: ['wfcalories', 'Calories'],
  battery: ['wfpowers', 'Battery'],
  hand: ['wfhands', 'Hands'],
  dial: ['wfdials', 'Dials'],
  hrate: ['wfheartrate', 'HeartRate'],
  step: ['wfsteps', 'Steps'],
  distance: ['wfdistance', 'Distance'],
  weather: ['wfweather', 'Weather'],
  date: ['wfdate', 'Date'],
  zone: ['wfhometime', 'Home time zone'],
  minute: ['wfactive', 'Active minutes'],
} as const satisfies Record<WidgetName, [IconName, string]>;

/** In the order of the structures. */
const struct: IconName[] = ['struct1', 'struct2', 'struct6', 'struct3', 'struct4'];

function palette(
  widgets: typeof halvoWidgets,
  own: { dial: Picture[]; hand?: Picture[] },
  lowerRows: WidgetName[][],
) {
  // A list with one picture means that the widget's only position is 0. `zone` is empty because
  // the preview writes the home time as text.
  const options = {
    struct,
    cal: [widgets.cal],
    battery: [widgets.battery],
    date: [widgets.date],
    distance: [widgets.distance],
    hrate: [widgets.hrate],
    step: [widgets.step],
    minute: [widgets.minute],
    weather: [widgets.weather],
    zone: [],
    ...own,
  };
  // Whatever `own` lists gets a page of its own: dials for both models, hands for the Corvik3
  // alone. Texts are looked up at each call and so follow the language of that moment.
  const item = (name: WidgetName): WidgetItem => ({
    name,
    icon: buttons[name][0],
    text: i18n.t(buttons[name][1]),
    page: name in own ? 'image' : undefined,
    options: options[name],
  });
  // The first two rows are the same for both models; the rest come from the caller, which is how
  // the Corvik3 goes without weather and home time zone.
  const rows: WidgetName[][] = [
    ['struct', 'cal', 'battery'],
    ['hand', 'dial', 'hrate'],
    ...lowerRows,
  ];
  return { options, items: rows.map((row) => row.map(item)) };
}

/** The model's pictures by widget, which a design names by position, and the rows of the editor's buttons. */
export const getWidgetPalette = (deviceType: string) =>
  deviceType === CORVIK3
    ? palette(corvik3Widgets, { dial: corvik3Dials, hand: corvik3Hands }, [
        ['step', 'distance'],
        ['date', 'minute'],
      ])
    : palette(halvoWidgets, { dial: halvoDials }, [
        ['step', 'distance', 'weather'],
        ['date', 'zone', 'minute'],
      ]);
