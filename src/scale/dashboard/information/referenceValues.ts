// The healthy ranges. They are the same in every language and in both systems of units.

/** Underweight, normal, overweight, obese. */
export const bmiRanges = ['< 18.5', '18.5 - 24.9', '25 - 29.9', '> 30'];

export const fatRanges = [
  ['19 - 39', '21 - 33%', '7 - 20%'],
  ['40 - 59', '23 - 34%', '10 - 22%'],
  ['60 - 85', '24 - 36%', '12 - 25%'],
];

export const muscleRanges = [
  ['18 - 39', '62 - 76%', '74 - 90%'],
  ['40 - 59', '62 - 74%', '73 - 86%'],
  ['60 - 85', '60 - 72%', '68 - 83%'],
];

export const waterRanges = [['45-60%', '50-65%']];

export const boneMasses = {
  WOMEN: [
    { body: ['< 50kg', '< 110lb'], bones: ['1.95kg', '4.30lb'] },
    { body: ['50kg – 75kg', '110lb – 165lb'], bones: ['2.40kg', '5.29lb'] },
    { body: ['> 76kg', '> 167lb'], bones: ['2.95kg', '6.50lb'] },
  ],
  MEN: [
    { body: ['< 65kg', '< 143lb'], bones: ['2.65kg', '5.84lb'] },
    { body: ['65kg – 95kg', '143lb – 209lb'], bones: ['3.29kg', '7.25lb'] },
    { body: ['> 95kg', '> 210lb'], bones: ['3.69kg', '8.14lb'] },
  ],
};
