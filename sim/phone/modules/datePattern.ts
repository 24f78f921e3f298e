/*
 * Derives the order of day, month and year from the phone's first locale, read anew at each call.
 */
import { DatePattern } from '@/app/config/dateOrders';
import type { DatePatternUtilsModule } from '@/device/contract/clock';
import type { PhoneModule } from '../Phone';

function patternOf(locale = ''): DatePattern {
  // The language goes before the region: `ja-US` gives YYMMDD, `en-US` MMDDYY, and `en-GB` or no
  // locale DDMMYY.
  if (/^(zh|ja|ko|hu|lt|sv)/.test(locale)) return DatePattern.YYMMDD;
  return locale.endsWith('-US') ? DatePattern.MMDDYY : DatePattern.DDMMYY;
}

export const module: PhoneModule = {
  name: 'DatePatternUtilsModule',
  create: (phone) =>
    ({ getPattern: () => patternOf(phone.state.locales[0]) }) satisfies DatePatternUtilsModule,
};
