/*
 * Converts an account's profile into the form that the app stores, with defaults for what the
 * person hasn't entered.
 */
import type { LocalProfile } from '@/app/store/types/local';
import type { Person } from './people';

/**
 * Length and weight units share one table, so height and weight can end up in different systems.
 */
const systems = { CM: 'METRIC', KG: 'METRIC', IN: 'IMPERIAL', LB: 'IMPERIAL' } as const;

/** What the person's own phone knows of them. */
export function profileOf({ profile = {} }: Person): LocalProfile {
  // '1988-04-12' becomes [1988, 3, 12], as months count from zero here. Without a date the split
  // yields only a 0, so the result is an empty list.
  const [year, month = 1, day] = (profile.dateOfBirth ?? '').split('-').map(Number);
  return {
    firstName: profile.firstname,
    lastName: profile.lastname,
    nickName: profile.nickname,
    country: profile.country ?? '',
    gender: profile.gender ?? '',
    height: profile.height ?? null,
    heightUnit: systems[profile.heightUnit ?? 'CM'],
    weight: profile.weight ?? null,
    weightUnit: systems[profile.weightUnit ?? 'KG'],
    dateOfBirth: year && day ? [year, month - 1, day] : [],
  };
}
