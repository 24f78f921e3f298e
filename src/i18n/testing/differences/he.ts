import type { HowItDiffers } from '../HowItDiffers';

export const differences: HowItDiffers = {
  keys: 830,
  lacking: `selectProductCategory, dontHaveQuillmorDevice, buyNow, settingsLabel.location,
    settingsLabel.pseudonym, settingsLabel.alias, settingsLabel.ringTone,
    settingsLabel.vibrate, settingsLabel.silenceMode, settingsLabel.changeScaleName,
    settingsLabel.BodyComposition, settingsLabel.Weather`,
  script: /\p{Script=Hebrew}/u,
};
