import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { SecondTimeZone } from '@/app/store/types/local';
import { i18n } from '@/i18n/i18n';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { SharedValue } from '../../sharedValue';
import { getTimeParse } from './getTimeParse';
import { SecondCityProtocol } from './SecondCityProtocol';
import { zoneOf } from './zoneOf';

const PROTOCOL = 'ISecondCityProtocol';

const stored = () => stateStore.getState().local.secondTimeZone;
const shared = new SharedValue(() => stored().city);

/** Every city is stored with its zone: its number and its name belong to one language, and its time to a season. */
const store = (zone: Partial<SecondTimeZone>) =>
  stateStore.dispatch(AppActions.localSecondeTime(zone));

export const getSecondTimeZoneConfig = canActive(
  quietly(async () => {
    const held = await shared.ask(() => SecondCityProtocol.getSecondCity());
    if (!held) return;
    const { city, timeZone } = held;
    const time = timeZone || 0;
    const known = city === stored().city ? stored().timezone : undefined;
    store({ city, time, id: i18n.timezone.get(city), timezone: known ?? zoneOf({ city, time }) });
    shared.note();
  }),
  PROTOCOL,
  true,
);

/** The app keeps the new city, whatever the watch makes of it. */
export const setSecondTimeZoneConfig = canActive(
  quietly(async (zone: SecondTimeZone) => {
    const { city, time, id, timezone = zoneOf(zone) } = zone;
    store({ city, time, id, timezone });
    await SecondCityProtocol.setSecondCity({ city, timeZone: time });
    shared.note(city);
  }),
  PROTOCOL,
);

/** Sends the city again with the time that it has today. */
export const updateSecondTimeZone = canActive(() => {
  const zone = stored();
  const { timezone = zoneOf(zone) } = zone;
  if (timezone) void setSecondTimeZoneConfig({ ...zone, timezone, time: getTimeParse(timezone) });
}, PROTOCOL);
