/** What a sign-in service is asked for. */
export const loginType = {
  /** A sign-up that goes on to the profile. */
  register: 'REGISTER',
  /** A sign-up whose profile has been entered. */
  registerWithProfile: 'REGISTER_WITH_PROFILE',
  login: 'LOGIN',
} as const;

export type LoginType = (typeof loginType)[keyof typeof loginType];
