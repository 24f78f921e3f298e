/*
 * Runs the watch's own hand-over on a copy of its counted records and turns the outcome into text
 * by time. Looking therefore takes nothing out of the watch's memory.
 */
import { handOver, type Histories, type Kind } from '../../devices/Counted';
import type { Device } from '../../devices/Device';
import { stateNames } from '../../service/tracking/stateNames';
import { types, type Station } from './Station';

function valueOf(record: Histories[Kind]): string {
  // A record does not say its kind, so the field that it has decides; steps are what remains.
  if ('heartRate' in record) return `${record.heartRate}`;
  if ('bodyTemperature' in record) return `${record.bodyTemperature}`;
  return 'state' in record ? stateNames[record.state] : `${record.step}`;
}

/** What the watch would hand over now; it keeps it. */
export function onWatch(watch: Device, kind: Kind): Station {
  // A watch that cannot measure the kind has an empty station.
  if (!watch.model.features.includes(types[kind].feature)) return new Map();
  const counted = structuredClone(watch.memory.counted);
  const inHours = watch.model.histories === 'hour totals';
  const records = handOver(counted, kind, watch.now(), inHours);
  return new Map(records.map((record) => [Date.parse(record.date), valueOf(record)]));
}
