import dayjs from 'dayjs';
import { DATE_FORMAT_DAY, DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { fieldsOf, recordsIn } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { ListedWorkout } from '@/app/store/types/activity';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { MonthItem } from '@/app/utils/dates/carousels';

/** The answer's fields; null when the service couldn't be read. */
export async function fetchSportsList(path: string): Promise<Record<string, unknown> | null> {
  const { code, body } = await request.get(path, { needToken: true });
  return code === 200 && typeof body === 'object' ? fieldsOf(body) : null;
}

/** Reads the workouts that began in the month. `done` is called in any case. */
export const loadSportsList = (
  { year, value }: Pick<MonthItem, 'year' | 'value'>,
  done?: () => void,
): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    const month = `${year}-${value.format('MM')}`;
    const first = dayjs(`${month}-01`);
    const next = first.add(1, 'month').format(DATE_FORMAT_DAY);
    const from = first.format(DATE_FORMAT_DAY);
    const answer = await fetchSportsList(`/v1/sport/startTime/from/${from}/to/${next}`);
    done?.();
    if (!answer) return;
    const sports = recordsIn<ListedWorkout>(answer.sports, 'startTime') ?? [];
    dispatch(AppActions.cacheSportsList({ [first.format(DATE_FORMAT_MONTH)]: sports }));
  });
