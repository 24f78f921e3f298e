import type { HowItDiffers } from '../HowItDiffers';

export const differences: HowItDiffers = { keys: 833, lacking: '' };
