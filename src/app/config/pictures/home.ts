/*
 * Holds the reload picture and the battery pictures, whose array order carries meaning: a charge
 * of 30 percent has started its second quarter, so index 2 gives battery50.
 */
import battery0 from '@/static/EarPhoneImages/battery_0.svg';
import battery100 from '@/static/EarPhoneImages/battery_100.svg';
import battery25 from '@/static/EarPhoneImages/battery_25.svg';
import battery50 from '@/static/EarPhoneImages/battery_50.svg';
import battery75 from '@/static/EarPhoneImages/battery_75.svg';
import reload from '@/static/reload.svg';

export const reloadPicture = reload;

/** By started quarters: 0 is empty, 4 is full. */
export const earbudsBatteryPictures = [battery0, battery25, battery50, battery75, battery100];
