import { RemindType } from '@/app/config/reminders';
import { iconOf, type TypeIcon } from '../listedReminders';

/** A type of a Virell's reminders. */
export interface RemindOneTile {
  icon: TypeIcon;
  value: RemindType;
}

export const tileOf = (value: RemindType): RemindOneTile => ({ icon: iconOf(value), value });

const { CLOCK, MEDICINE, WAKEUP, MEETING, DRINK } = RemindType;

/** The types of which a new reminder can be made. A watch may hold others. */
export const remindOneTypeTiles = [CLOCK, MEDICINE, WAKEUP, MEETING, DRINK].map(tileOf);
