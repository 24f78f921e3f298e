/*
 * Picks the progress bar of a profile page by the device category in the store. Each page has
 * three step counts, and the category decides which one is shown, over how many stages and with
 * which labels. Height, for example, is 5 for a watch, which is one full stage, but 7 for a scale,
 * which fills the first of four stages and brings the second to level 2.
 */
import { useSelector } from 'react-redux';
import { EARBUDS, IOT_DEVICES } from '@/app/config/categories';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { RegProgressBar } from './RegProgressBar';

/** How far each page of the profile stands on the way to a watch, to earbuds and to a scale. */
const steps = {
  Country: { watch: 0, earbuds: 0, scale: 0 },
  Name: { watch: 2, earbuds: 2, scale: 2 },
  Avatar: { watch: 3, earbuds: 4, scale: 4 },
  Gender: { watch: 4, earbuds: 4, scale: 6 },
  Height: { watch: 5, earbuds: 4, scale: 7 },
  Weight: { watch: 7, earbuds: 4, scale: 8 },
  Birth: { watch: 9, earbuds: 4, scale: 9 },
};

interface SignUpProgressProps {
  at: keyof typeof steps;
  /** On a dark picture. */
  white?: boolean;
}

export function SignUpProgress({ at, white = false }: SignUpProgressProps) {
  const category = useSelector((state: RootState) => state.local.deviceCategory);
  const { watch, earbuds, scale } = steps[at];
  // With undefined the default colour of RegProgressBar applies; null would override it.
  const color = white ? '#ffffff' : undefined;
  if (category === EARBUDS)
    return (
      <RegProgressBar
        current={earbuds}
        numOfPages={3}
        pagesString={i18n.t('regProgressBarOryne')}
        color={color}
      />
    );
  if (category === IOT_DEVICES)
    return (
      <RegProgressBar
        current={scale}
        numOfPages={4}
        pagesString={i18n.t('regProgressBarTarvel')}
        color={color}
      />
    );
  return <RegProgressBar current={watch} color={color} />;
}
