/** What the settings offer, under the values that are stored and sent. */
export const enumerable = {
  gender: { MALE: 'Male', FEMALE: 'Female', UNSPECIFIED: 'Unspecified' },
  timeFormat: { '12hours': '12 hours', '24hours': '24 hours' },
  dateFormat: { 'MM/DD/YY': 'MM/DD/YY', 'DD/MM/YY': 'DD/MM/YY', 'YY/MM/DD': 'YY/MM/DD' },
  activityGraph: { rows: 'Rows', circles: 'Circles' },
  units: {
    Fahrenheit: 'Fahrenheit',
    Celsius: 'Celsius',
    length: { METRIC: 'cm', IMPERIAL: 'ft' },
    quality: { METRIC: 'kg', IMPERIAL: 'lbs' },
    distance: { METRIC: 'KM', IMPERIAL: 'MILE' },
    fluid: { METRIC: 'L', IMPERIAL: 'oz' },
  },
} as const;
