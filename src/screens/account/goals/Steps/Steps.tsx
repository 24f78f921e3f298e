import { goalBackgrounds } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { NumberGoalPage } from '../NumberGoalPage';
import { wheelNumbers } from '../../wheels/wheelNumbers';

const thousands = wheelNumbers(1000, 100_000, 1000);

export function Steps() {
  const steps = i18n.t('steps');
  return (
    <NumberGoalPage
      field="step"
      image={goalBackgrounds.steps}
      icon="steps"
      name={steps}
      values={thousands}
      unit={steps}
      unitSize={steps.length > 5 ? 16 : 20}
      progress={16}
      next="Distance"
    />
  );
}
