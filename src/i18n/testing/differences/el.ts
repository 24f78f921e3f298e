import type { HowItDiffers } from '../HowItDiffers';

export const differences: HowItDiffers = {
  keys: 830,
  lacking: `selectProductCategory, dontHaveQuillmorDevice, buyNow`,
  script: /\p{Script=Greek}/u,
};
