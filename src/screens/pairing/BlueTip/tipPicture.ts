import { setupTipPictures, type Picture } from '@/app/config/pictures';
import { hostOS } from '@/platform/host';

/** What each step says, how its text stands, and which of a watch's pictures it shows. */
export const SetupTipSteps = {
  START: { text: 'setupDeviceHint', textAlign: 'center', picture: 'face' },
  CENTER: { text: 'step2Label1', textAlign: 'center', picture: 'setup1' },
  END: { text: 'step2Label2', textAlign: 'left', picture: 'setup2' },
} as const;

export type SetupTipStep = keyof typeof SetupTipSteps;

/** What the step looks like with this watch; those that have no pictures look like a Corvik3. */
export function tipPicture(step: SetupTipStep, product = ''): Picture {
  const known =
    product in setupTipPictures ? (product as keyof typeof setupTipPictures) : 'corvik3';
  const pictures = setupTipPictures[known];
  const { picture } = SetupTipSteps[step];
  return picture === 'face' ? pictures.face : pictures[picture][hostOS()];
}
