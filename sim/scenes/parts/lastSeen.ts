/*
 * Turns what the watch has counted today into rows of the app's cache table. They are only set
 * aside here; the database is written once the phone's SQLite is asked for.
 */
import dayjs from 'dayjs';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { totalsOfToday } from '../../devices/Counted';
import type { Device } from '../../devices/Device';
import { HOUR, onDay } from '../../devices/wearer/days';
import { heartRateAt } from '../../devices/wearer/heartRateAt';
import type { Phone } from '../../phone/Phone';
import { leaveDatabase } from '../../phone/sqlite';
import { robin } from './people';

/** Leaves on the phone what Robin's watch told of today until an hour ago. */
export function lastSeenAnHourAgo(phone: Phone, watch: Device): void {
  const { counted } = watch.memory;
  const now = watch.now();
  // Stays within today: at 15:00 this is 14:00, but at 00:20 it is the start of the day, not 23:20
  // of yesterday.
  const seen = Math.max(now - HOUR, onDay(new Date(now), 0).getTime());
  const heartrate = heartRateAt(counted.wearer, new Date(seen)) ?? 0;
  const values = Object.entries({ ...totalsOfToday(counted, seen), heartrate });
  const ofToday = { appId: robin.id, dateType: '1d', date: dayjs(seen).format(DATE_FORMAT_DAY) };
  const rows = values.map(([dataType, value]) => ({
    ...ofToday,
    id: dataType,
    dataType,
    values: String(value),
  }));
  // A disk has room for one table left this way, so a later call for the same phone replaces these
  // rows.
  leaveDatabase(phone.disk, 'RealtimeActivityCache', rows);
}
