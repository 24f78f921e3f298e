import { setupTipPictures, type Picture } from '@/app/config/pictures';
import { hostOS } from '@/platform/host';

export type SetupTipStep = 'START' | 'CENTER' | 'END';

/** What the step looks like with this watch; those that have no pictures look like a Corvik3. */
export function tipPicture(step: SetupTipStep, product = ''): Picture {
  const known =
    product in setupTipPictures ? (product as keyof typeof setupTipPictures) : 'corvik3';
  const { face, setup1, setup2 } = setupTipPictures[known];
  if (step === 'START') return face;
  return (step === 'CENTER' ? setup1 : setup2)[hostOS()];
}
