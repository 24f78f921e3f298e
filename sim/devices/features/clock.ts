import { switches, takes, tells, type Features } from './Features';

type Clock =
  `${'Time' | 'SecondCity' | 'TimeFormat' | 'Language' | 'Unit' | 'Personal' | 'Calendar'}ProtocolModule`;

const MOST_EVENTS = 20;

export const clock: Features<Clock> = {
  TimeProtocolModule: {
    setTime: (device, { date }) => device.setClock(date),
  },
  SecondCityProtocolModule: {
    getSecondCity: tells('secondTimeZone'),
    setSecondCity: takes('secondTimeZone'),
  },
  TimeFormatProtocolModule: {
    getTimeFormat: tells('timeFormat'),
    setTimeFormat: ({ memory }, format, is12Hours) => {
      memory.timeFormat = { format, is12Hours };
    },
    enableEvent: switches('TimeFormatEvent'),
  },
  LanguageProtocolModule: { setLanguage: takes('language') },
  UnitProtocolModule: {
    getUnit: tells('unit'),
    setUnit: takes('unit'),
    enableEvent: switches('UnitEvent'),
  },
  PersonalProtocolModule: {
    getPersonalInfo: tells('personalInfo'),
    setPersonalInfo: ({ memory }, isMale, age, height, weight) => {
      memory.personalInfo = { isMale, age, height, weight };
    },
    getAccount: tells('account'),
    setAccount: takes('account'),
  },
  CalendarProtocolModule: {
    getCalendar: tells('calendar'),
    setCalendar: ({ memory }, events) => {
      if (events.length > MOST_EVENTS) throw new Error(`Room for ${MOST_EVENTS} events only`);
      memory.calendar = events;
    },
  },
};
