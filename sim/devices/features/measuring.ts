import { switches, tells, type Features } from './Features';

type Measuring = `${'HeartRate' | 'BodyTemperature'}ProtocolModule`;

export const measuring: Features<Measuring> = {
  HeartRateProtocolModule: {
    getTimer: tells('heartRateTimer'),
    setTimer: ({ memory }, isEnable, interval) => {
      memory.heartRateTimer = { isEnable, interval };
    },
    getAlert: tells('heartRateAlert'),
    setAlert: ({ memory }, isEnable, minRate, maxRate) => {
      memory.heartRateAlert = { isEnable, minRate, maxRate };
    },
    getTimerIntervalConfig: () => ({ isList: true, list: [300, 600, 900, 1800, 2700, 3600] }),
    getAlertMinConfig: () => ({ isList: false, min: 40, max: 100, step: 1 }),
    getAlertMaxConfig: () => ({ isList: false, min: 100, max: 220, step: 1 }),
    enableTimerEvent: switches('HeartRateTimerEvent'),
    enableAlertEvent: switches('HeartRateAlertEvent'),
  },
  BodyTemperatureProtocolModule: {
    getTimer: tells('temperatureTimer'),
    setTimer: (device, isEnable, interval) => {
      if (isEnable && interval === 0) device.measureTemperature();
      else device.memory.temperatureTimer = { isEnable, interval };
    },
    getAlert: tells('temperatureAlert'),
    setAlert: ({ memory }, isEnable, alertRate) => {
      memory.temperatureAlert = { isEnable, alertRate };
    },
    getHistory: (device) => device.histories.handOver('bodyTemperature'),
    enableEvent: switches('BodyTemperatureEvent'),
  },
};
