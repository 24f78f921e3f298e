import { switches, type Features } from './Features';

type Activity =
  `${'StepHistory' | 'SleepHistory' | 'HeartRateHistory' | 'RealStep' | 'Sport'}ProtocolModule`;

export const activity: Features<Activity> = {
  StepHistoryProtocolModule: {
    getHistory: ({ histories }) => histories.handOver('steps'),
    enableEvent: switches('StepHistoryEvent'),
  },
  SleepHistoryProtocolModule: {
    getHistory: ({ histories }) => histories.handOver('sleep'),
    enableEvent: switches('SleepHistoryEvent'),
  },
  HeartRateHistoryProtocolModule: {
    getHistory: ({ histories }) => histories.handOver('heartRate'),
    enableEvent: switches('HeartRateHistoryEvent'),
  },
  RealStepProtocolModule: {
    getRealStep: ({ histories }) => histories.today(),
    enableEvent: switches('RealStepEvent'),
  },
  SportProtocolModule: {
    requestData: ({ histories }) => histories.sendAll(),
    enableEvent: switches('SportEvent'),
  },
};
