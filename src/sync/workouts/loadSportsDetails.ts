import { fieldsOf, recordsIn } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { WorkoutChart, WorkoutDetails } from '@/app/store/types/activity';
import type { StoreOperation } from '@/app/store/types/RootState';

interface Chart extends Omit<WorkoutChart, 'name' | 'data'> {
  /** What it shows of each sample. */
  field: string;
}

const charts: Record<string, Chart> = {
  elevation: { type: 'bar', title: 'ELEVATION', unit: 'meter', field: 'altitude' },
  speed: { type: 'line', title: 'PACE', unit: 'min/km', field: 'pace' },
  steps: { type: 'area', title: 'STEPS', unit: '', field: 'step' },
  rate: { type: 'line', title: 'HEART RATE', unit: 'bpm', field: 'heartrate' },
  calories: { type: 'line', title: 'CALORIES', unit: 'kcal', field: 'calorie' },
};

type Samples = Record<string, number>[];

function chartOf(name: string, samples: Samples): WorkoutChart[] {
  const chart = charts[name];
  if (!chart) return [];
  const { field, ...looks } = chart;
  const data = samples.map((sample) => ({ time: sample.time ?? 0, value: sample[field] ?? 0 }));
  return [{ name, data, ...looks }];
}

/** The answer's fields; null when the service couldn't be read. The workout page shows that it loads. */
export async function fetchSportsDetails(path: string): Promise<Record<string, unknown> | null> {
  const { code, body } = await request.get(path, {
    needToken: true,
    loading: AppActions.sportLoad,
  });
  return code === 200 && typeof body === 'object' ? fieldsOf(body) : null;
}

/** Brings charts and route of the workout to its page, if that page is still open when they come. */
export const loadSportsDetails = (id: string): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const answer = await fetchSportsDetails(`/v1/sport/${id}`);
    const shown = getState().cache.sportDetails;
    if (!answer || shown.sportId !== id) return;
    const samples = recordsIn<Samples[number]>(answer.sportItems) ?? [];
    const names = (shown.charts ?? []).map((chart) =>
      typeof chart === 'string' ? chart : chart.name,
    );
    const details: WorkoutDetails = {
      ...shown,
      charts: names.flatMap((name) => chartOf(name, samples)),
      gps: recordsIn(answer.sportGpsItems) ?? [],
    };
    dispatch(AppActions.replaceCacheSportsDetails(details));
  });
