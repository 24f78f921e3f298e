import type { LocalProfile } from '@/app/store/types/local';

/** Whether the profile holds all that a scale needs to know of a person. */
export const isUserProfileComplete = (profile: Partial<LocalProfile>): boolean =>
  [
    profile.height,
    profile.weight,
    profile.gender,
    profile.country,
    profile.dateOfBirth?.length,
  ].every(Boolean) && profile.gender !== 'UNSPECIFIED';
