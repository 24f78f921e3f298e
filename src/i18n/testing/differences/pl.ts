import type { HowItDiffers } from '../HowItDiffers';

export const differences: HowItDiffers = {
  keys: 830,
  lacking: `dontHaveQuillmorDevice, buyNow, PERMISSION_TIP, settingsLabel.location,
    settingsLabel.pseudonym, settingsLabel.alias, settingsLabel.ringTone, settingsLabel.vibrate,
    settingsLabel.silenceMode, settingsLabel.changeScaleName, settingsLabel.BodyComposition,
    settingsLabel.Weather, enumerable.units.fluid`,
  fragments: { contentLabels: 2, step2Label1: 1, openBluetooth: 3 },
};
