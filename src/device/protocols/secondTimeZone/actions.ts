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
const isUnchosen = () => stored().isUnchosen;
const shared = new SharedValue(() => stored().city, isUnchosen);

/** Every city is stored with its zone: its number and its name belong to one language, and its time to a season. */
const store = (zone: Partial<SecondTimeZone>) =>
  stateStore.dispatch(AppActions.localSecondeTime(zone));

const follow = quietly(async () => {
  const held = await shared.ask(() => SecondCityProtocol.getSecondCity());
  if (!held?.city) return;
  const { city, timeZone } = held;
  const time = timeZone || 0;
  const known = city === stored().city ? stored().timezone : undefined;
  const timezone = known ?? zoneOf({ city, time });
  store({ city, time, id: i18n.timezone.get(city), timezone, isUnchosen: isUnchosen() });
  shared.note();
});

export const getSecondTimeZoneConfig = canActive(follow, PROTOCOL, true);

/** The app keeps the new city, whatever the watch makes of it. */
export const setSecondTimeZoneConfig = canActive(
  quietly(async (zone: SecondTimeZone) => {
    const { city, time, timezone = zoneOf(zone) } = zone;
    store({ ...zone, timezone });
    await SecondCityProtocol.setSecondCity({ city, timeZone: time });
    shared.note(city);
  }),
  PROTOCOL,
);

/** Sends the city again with the time that it has today. Until one is chosen, a watch that has its own keeps that. */
export const updateSecondTimeZone = canActive(async () => {
  if (isUnchosen() && !(await follow())) return;
  const zone = stored();
  const { timezone = zoneOf(zone) } = zone;
  if (!timezone) return;
  const time = getTimeParse(timezone);
  if (isUnchosen() && shared.isOnWatch() && time === zone.time) return;
  void setSecondTimeZoneConfig({ ...zone, timezone, time });
}, PROTOCOL);
