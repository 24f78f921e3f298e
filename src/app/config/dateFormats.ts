// All in the phone's local time.
export const DATE_FORMAT_STD = 'YYYY-MM-DDTHH:mm:ss';
export const DATE_FORMAT_STDZ = 'YYYY-MM-DDTHH:mm:ssZ';
export const DATE_FORMAT_DAY = 'YYYY-MM-DD';
export const DATE_FORMAT_MONTH = 'YYYY-MM';
export const DATE_FORMAT_STDSSSZ = 'YYYY-MM-DDTHH:mm:ss.SSSZ';
