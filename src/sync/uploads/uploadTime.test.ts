import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import { DATE_FORMAT_STDSSSZ } from '@/app/config/dateFormats';
import { uploadTime } from './uploadTime';

afterEach(() => vi.unstubAllEnvs());

test.each(['America/St_Johns', 'Europe/London', 'Asia/Kolkata', 'Pacific/Auckland'])(
  'each moment of a year in %s is written as the clock shows it',
  (zone) => {
    vi.stubEnv('TZ', zone);
    const begin = Date.UTC(2024, 0, 1, 0, 10, 7, 5);
    for (let hour = 0; hour < 366 * 24; hour += 1) {
      const date = new Date(begin + hour * 3_600_000);
      expect(uploadTime(date)).toBe(dayjs(date).format(DATE_FORMAT_STDSSSZ));
    }
  },
);
