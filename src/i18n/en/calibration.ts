/** Setting the hands of a watch; each list is drawn line by line. */
export const calibration = {
  ClibrateUnlock: ['Unlock your watch', 'to calibrate its hands.'],
  ClibrateMinutes: [
    'Turn the crown until the minute hand',
    'points to the red dot, then press the crown.',
  ],
  ClibrateHour: [
    'Turn the crown until the hour hand',
    'points to the red dot, then press the crown.',
  ],
  ClibrateSync: ['Confirm to set the time of your watch.', ' '],
} as const;
