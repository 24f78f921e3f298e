/**
 * The functions that all screens share, in one place. Layers below the screens import from the owners: this file reaches
 * up to the device and the services, and would close a circle.
 */
export { FileLogger as Logger } from '@/app/log/FileLogger';
export { HttpNoRepeatRequest } from '@/app/net/HttpNoRepeatRequest';
export { ReqeustTool } from '@/app/net/ReqeustTool';
export { request } from '@/app/net/request';
export { permissions } from '@/app/permissions/permissions';
export { canUseGoogle } from '@/app/utils/canUseGoogle';
export {
  generateDayData,
  generateMonthData,
  generatePureMonthData,
  generateWeekData,
  generateYearData,
} from '@/app/utils/dates/carousels';
export {
  daysOfMonth,
  equalDays,
  equalDetesWithFormat,
  equalMonths,
  equalWeeks,
  increaseDays,
  isInLatestDays,
  isInLatestHours,
} from '@/app/utils/dates/comparing';
export {
  clipDate,
  clipTime,
  combineDate,
  convertDateFormat,
  convertDateFromArray,
  convertDateFromString,
  getFormatString,
} from '@/app/utils/dates/parts';
export { anyToDate, dateFromString, dateFromValues, timeOfString } from '@/app/utils/dates/reading';
export { UTILObjectDate } from '@/app/utils/dates/UTILObjectDate';
export { dateStringWithFormat, localIntDaysFromDate } from '@/app/utils/dates/writing';
export { describeArc, describeArcl, polarToCartesian } from '@/app/utils/drawing/arcs';
export { circleCalc } from '@/app/utils/drawing/circleCalc';
export { getGSXY } from '@/app/utils/drawing/getGSXY';
export { range, rangeList } from '@/app/utils/lists/ranges';
export { distinct } from '@/app/utils/lists/records';
export { formatHardwareInfo } from '@/app/utils/models/formatHardwareInfo';
export { checkDeviceType, getTypeByModel } from '@/app/utils/models/modelNames';
export { bound, positiveDimension } from '@/app/utils/numbers/limits';
export { hash, uuid } from '@/app/utils/numbers/random';
export { anyToFloat, numToFloat } from '@/app/utils/numbers/rounding';
export { calcCal, calcStepLen } from '@/app/utils/numbers/strides';
export { autoFix, fillDate, timeFormat } from '@/app/utils/text/digits';
export { hexToRGBA } from '@/app/utils/text/hexToRGBA';
export { formatMinutesToHour, minTransform } from '@/app/utils/text/minutes';
export { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
export {
  convertDistanceUnit,
  DISTANCE_UNIT,
  transformDistanceUnit,
} from '@/app/utils/units/distances';
export { isMetric } from '@/app/utils/units/systems';
export { convertValueFormat, fahrenheitTocelsius } from '@/app/utils/units/texts';
export { chokeFn } from '@/app/utils/wrappers/chokeFn';
export { iosDelayDecorator } from '@/app/utils/wrappers/iosDelayDecorator';
export { noop } from '@/app/utils/wrappers/noop';
export { debounce, throttle } from '@/app/utils/wrappers/throttle';
export { tripleFunction } from '@/app/utils/wrappers/tripleFunction';
export { iDevice, iUser, iWearableDevice } from '@/device/accessors';
export { ble } from '@/device/ble';
export {
  getBodyCompostionUnit,
  getMetricOrImperialUnit,
  getWeatherUnit,
  updateBodyCompostionUnit,
  updateMetricOrImperialUnit,
  updateWeatherUnit,
} from '@/services/account/profile/units';
export { currentUnit } from '@/sync/units/currentUnit';
export { unitTransverter } from '@/sync/units/unitTransverter';
export { SportFormat } from '@/sync/workouts/SportFormat';
export { measureComponent } from '@/ui/measureComponent';
