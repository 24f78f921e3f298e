/*
 * Sets up NumberGoalPage for the calorie goal, with the summary page Goals next; step 19 is one
 * short of filling the fourth stage.
 */
import { goalBackgrounds } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { NumberGoalPage } from '../NumberGoalPage';
import { wheelNumbers } from '../../wheels/wheelNumbers';

/**
 * Made once at load.
 */
const kilocalories = wheelNumbers(50, 5000, 50);

export const Calories = () => (
  <NumberGoalPage
    field="calorie"
    image={goalBackgrounds.calories}
    icon="calorie"
    name={i18n.t('calories')}
    values={kilocalories}
    unit={i18n.t('KCAL')}
    unitSize={22}
    progress={19}
    next="Goals"
  />
);
