import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { storeTarvelExtraProfile } from '@/scale/services/state/writers';
import { useGoOn } from '@/screens/shared/useGoOn';
import { BorderedButton } from '../BorderedButton';
import { BackAndOn } from '../SetupPage';
import { GoalPage } from './GoalPage';

const goals = [
  ['LOSE', 'scaleSelectGoalPageButton1'],
  ['GAIN', 'scaleSelectGoalPageButton3'],
  ['MAINTAIN', 'scaleSelectGoalPageButton2'],
] as const;

export function ScaleSelectGoalType() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  return (
    <GoalPage button={<BackAndOn />}>
      {goals.map(([goalWeightType, title]) => (
        <BorderedButton
          key={goalWeightType}
          title={i18n.t(title)}
          onPress={() => {
            dispatch(storeTarvelExtraProfile({ goalWeightType }));
            goOn('ScaleWeightGoal');
          }}
        />
      ))}
    </GoalPage>
  );
}
