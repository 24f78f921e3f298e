import type { ControlState } from '../types/control';
import { declare } from './declare';

export const controlActions = {
  loading: declare<number>('LOADING'),
  reload: declare<number>('RELOAD'),
  sportLoad: declare<number>('SPORT_LOAD'),
  reminderLoad: declare<number>('REMINDER_LOAD'),
  deleteMode: declare<Partial<ControlState['deleteMode']>>('DELETE_MODE'),
  showFotaUpdateTip: declare<boolean>('FOTA_UPDATE_TIP'),
  manualSync: declare<boolean>('MANUAL_SYNC'),
  isNewUser: declare<boolean>('IS_NEW_USER'),
};
