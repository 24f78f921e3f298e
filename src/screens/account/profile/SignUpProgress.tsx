import { useSelector } from 'react-redux';
import { EARBUDS, IOT_DEVICES } from '@/app/config/categories';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { RegProgressBar } from '../RegProgressBar';

interface Steps {
  watch: number;
  scale: number;
  /** Earbuds ask for less: the other pages aren't on their way. */
  earbuds?: number;
}

/** How far each page of the profile stands on the way to a device. */
const steps = {
  Country: { watch: 0, scale: 0 },
  Name: { watch: 2, earbuds: 2, scale: 2 },
  Avatar: { watch: 3, earbuds: 4, scale: 4 },
  Gender: { watch: 4, scale: 6 },
  Height: { watch: 5, scale: 7 },
  Weight: { watch: 7, scale: 8 },
  Birth: { watch: 9, scale: 9 },
} satisfies Record<string, Steps>;

interface SignUpProgressProps {
  at: keyof typeof steps;
  /** On a dark picture. */
  white?: boolean;
}

export function SignUpProgress({ at, white = false }: SignUpProgressProps) {
  const category = useSelector((state: RootState) => state.local.deviceCategory);
  const { watch, scale, earbuds = 0 }: Steps = steps[at];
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
