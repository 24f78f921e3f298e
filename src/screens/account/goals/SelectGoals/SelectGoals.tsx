import { useDispatch, useSelector } from 'react-redux';
import { IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { goalBackgrounds } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useGoOn, type GoOn } from '@/screens/shared/useGoOn';
import { registerProfileAction } from '@/services/account/profile/registerProfileAction';
import { CardPage } from '../../CardPage';
import { finishSignUp } from '../finishSignUp';
import { RegProgressBar } from '../../RegProgressBar';

/** A scale is set up while the profile is still on its way; all else waits for it. */
const skip =
  (goOn: GoOn): StoreOperation =>
  (dispatch, getState) => {
    const { local, iot } = getState();
    if (local.deviceCategory === IOT_DEVICES && iot.product === TARVEL) {
      dispatch(registerProfileAction()).catch(() => {});
      dispatch(navigateAction('SetupByRole'));
    } else dispatch(finishSignUp(goOn)).catch(() => {});
  };

/** Goals of one's own, or those that everyone begins with. */
export function SelectGoals() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const isForScale = useSelector((state: RootState) => state.local.deviceCategory === IOT_DEVICES);
  return (
    <CardPage
      image={isForScale ? goalBackgrounds.selectForScale : goalBackgrounds.select}
      labels={i18n.t('setYourGoals')}
      icon="goals"
      isLow={isForScale}
      skipText={isForScale ? undefined : i18n.t('defaultGoals')}
      progress={
        isForScale ? (
          <RegProgressBar
            current={15}
            numOfPages={4}
            pagesString={i18n.t('regProgressBarTarvel')}
          />
        ) : (
          <RegProgressBar current={15} />
        )
      }
      onPress={() => dispatch(navigateAction(isForScale ? 'ScaleSelectGoalType' : 'Steps'))}
      onSkip={() => dispatch(skip(goOn))}
    />
  );
}
