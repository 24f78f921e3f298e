import type { ListedWorkout } from '@/app/store/types/activity';

type Sample = Record<string, number>;

/** What the app sends of a workout. Times within it are seconds since its start. */
export interface SentWorkout extends Omit<ListedWorkout, 'id'> {
  duration: number;
  sportItems: Sample[];
  sportGpsItems: Sample[];
}

export interface Workout extends SentWorkout {
  id: string;
}

const isText = (value: unknown) => typeof value === 'string';

export function isSentWorkout(value: unknown): value is SentWorkout {
  const sent = value as Partial<SentWorkout> | null | undefined;
  return (
    typeof sent?.mode === 'number' &&
    typeof sent.duration === 'number' &&
    isText(sent.startTime) &&
    isText(sent.endTime) &&
    Array.isArray(sent.sportItems) &&
    Array.isArray(sent.sportGpsItems)
  );
}
