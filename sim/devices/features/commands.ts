import { AdjustMode } from '@/app/config/watchAnswers';
import { DeviceType } from '@/app/config/DeviceType';
import { switches, tells, type Features } from './Features';

type Commands =
  | `${'TakePhoto' | 'Weather' | 'AutoAdjustTime' | 'AdjustTime' | 'MusicCenter'}ProtocolModule`
  | `${'DefaultSms' | 'NativeLog'}ProtocolModule`
  | 'CustomWatchButtonsModule';

const MOST_REPLIES = 10;
const MOST_DAYS = 4;

function at(replies: string[], position: number): number {
  if (!(position - 1 in replies)) throw new Error(`The watch has no quick reply ${position}`);
  return position - 1;
}

const hand = (mode: AdjustMode) => (watch: { hand: AdjustMode }) => {
  watch.hand = mode;
};

export const commands: Features<Commands> = {
  TakePhotoProtocolModule: {
    responseTakePhoto: () => {},
    enableEvent: switches('TakePhotoEvent'),
  },
  WeatherProtocolModule: {
    setWeather: ({ memory }, days, city) => {
      if (days.length > MOST_DAYS) throw new Error(`Room for ${MOST_DAYS} days only`);
      memory.weather = { days, city };
    },
    isSupportSwitchUnit: ({ type }) => type !== DeviceType.VirellPlus,
  },
  AutoAdjustTimeProtocolModule: {
    startAutoAdjustTime: (watch) => watch.adjustHands(),
  },
  AdjustTimeProtocolModule: {
    unlockTime: hand(AdjustMode.MINUTE),
    adjustMinute: hand(AdjustMode.MINUTE),
    adjustHour: hand(AdjustMode.HOUR),
    lockTime: hand(AdjustMode.NONE),
    getAdjustMode: (watch) => watch.hand,
    rotateHour: () => {},
    startRotateHour: () => {},
    stopRotateHour: () => {},
    rotateMinute: () => {},
    startRotateMinute: () => {},
    stopRotateMinute: () => {},
    enableEvent: switches('AdjustTimeEvent'),
  },
  MusicCenterProtocolModule: { startMusicCenter: () => {} },
  DefaultSmsProtocolModule: {
    getSmsList: tells('quickReplies'),
    addSms: ({ memory }, text) => {
      if (memory.quickReplies.length >= MOST_REPLIES)
        throw new Error(`Room for ${MOST_REPLIES} quick replies only`);
      memory.quickReplies = [...memory.quickReplies, text];
    },
    deleteSms: ({ memory }, position) => {
      const { quickReplies } = memory;
      memory.quickReplies = quickReplies.toSpliced(at(quickReplies, position), 1);
    },
    editSms: ({ memory }, position, text) => {
      const { quickReplies } = memory;
      memory.quickReplies = quickReplies.with(at(quickReplies, position), text);
    },
    getMaxSmsCount: () => MOST_REPLIES,
  },
  CustomWatchButtonsModule: {
    isCurrentVersionSupport: () => true,
    getCustomWatchButtonsCallback: tells('watchButtons'),
    setCustomWatchButton: ({ memory }, button, buttonFunction) => {
      memory.watchButtons = memory.watchButtons.with(button, buttonFunction);
    },
    enableEvent: switches('CustomWatchButtonsEvent'),
  },
  NativeLogProtocolModule: { setNativeLog: () => {} },
};
