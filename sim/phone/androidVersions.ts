/** The API levels that the phone can have, with the versions that people know. */
export const androidVersions: Record<number, string> = {
  34: '14',
  33: '13',
  31: '12',
  30: '11',
  28: '9',
};
