import { DeviceType } from '@/app/config/DeviceType';
import { protocolOf } from '../Protocol';

const MOST_DAYS = 4;

export const protocol = protocolOf('WeatherProtocolModule', {
  setWeather: ({ memory }, days, city) => {
    if (days.length > MOST_DAYS) throw new Error(`Room for ${MOST_DAYS} days only`);
    memory.weather = { days, city };
  },
  isSupportSwitchUnit: ({ type }) => type !== DeviceType.Virell,
});
