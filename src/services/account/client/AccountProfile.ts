/** The profile as the account service holds it. */
export interface AccountProfile {
  firstname: string;
  lastname: string;
  nickname: string;
  country: string;
  /** MALE, FEMALE or UNSPECIFIED. */
  gender: string;
  height: number;
  heightUnit: 'CM' | 'IN';
  weight: number;
  weightUnit: 'KG' | 'LB';
  /** YYYY-MM-DD. */
  dateOfBirth: string;
}
