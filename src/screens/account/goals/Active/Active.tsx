/*
 * Sets up NumberGoalPage for the daily active minutes, stored as "duration", with Calories as the
 * page that follows.
 */
import { goalBackgrounds } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { NumberGoalPage } from '../NumberGoalPage';
import { wheelNumbers } from '../../wheels/wheelNumbers';

/**
 * Made once at load, so renders share it.
 */
const minutes = wheelNumbers(15, 300, 5);

export const Active = () => (
  <NumberGoalPage
    field="duration"
    image={goalBackgrounds.activeMinutes}
    icon="clock"
    name={i18n.t('activeMinutes')}
    values={minutes}
    unit={i18n.t('MINS')}
    unitSize={20}
    progress={18}
    next="Calories"
  />
);
