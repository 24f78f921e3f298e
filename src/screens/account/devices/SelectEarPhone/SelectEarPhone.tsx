/*
 * Ends the way to earbuds with two exits: pressing opens DeviceConfirm for the ORYNE type,
 * skipping resets the navigation to OryneOTAMain. The bar has three stages here, so 10 steps fill
 * two of them and leave the last empty.
 */
import { useDispatch } from 'react-redux';
import { deviceStepPictures } from '@/app/config/pictures';
import { ORYNE } from '@/app/config/productIds';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { CardPage } from '../../CardPage';
import { RegProgressBar } from '../../RegProgressBar';

/** The last step to earbuds: pair them, or look around first. */
export function SelectEarPhone() {
  const dispatch = useDispatch<AppDispatch>();
  // Built at render and dispatched on press.
  const pair = navigateAction('DeviceConfirm', { params: { type: ORYNE, isSetting: false } });
  return (
    <CardPage
      image={deviceStepPictures.earbudsBackground}
      labels={i18n.t('pairYourOryne')}
      skipText={i18n.t('notHaveDevice')}
      progress={
        <RegProgressBar current={10} numOfPages={3} pagesString={i18n.t('regProgressBarOryne')} />
      }
      onPress={() => dispatch(pair)}
      onSkip={() => dispatch(resetAction('OryneOTAMain'))}
    />
  );
}
