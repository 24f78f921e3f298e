import type { HowItDiffers } from '../HowItDiffers';

export const differences: HowItDiffers = {
  keys: 833,
  lacking: `settingsLabel.location, settingsLabel.pseudonym, settingsLabel.alias,
    settingsLabel.ringTone, settingsLabel.vibrate, settingsLabel.silenceMode,
    settingsLabel.changeScaleName, settingsLabel.BodyComposition, settingsLabel.Weather,
    enumerable.units.fluid`,
  fragments: { tenWatchTip: 7, step2Label1: 1 },
  script: /\p{Script=Hangul}/u,
};
