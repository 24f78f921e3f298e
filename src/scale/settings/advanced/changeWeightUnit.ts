import { inSession } from '@/app/store/inSession';
import type { ScaleWeightUnit } from '@/app/store/types/tarvel';
import { convertUnitToConstants } from '@/app/utils/units/systems';
import { i18n } from '@/i18n/i18n';
import { readAboutScale } from '@/scale/services/state/currentScale';
import { changeTarvelUnitIfNeededAction } from '@/scale/services/state/settings';
import { changeSystem } from '@/services/account/profile/measurementSystem';
import { Toast } from '@/ui';

/** The app follows the scale, which shows the unit only once the service has taken it. */
export const changeWeightUnit = (unit: ScaleWeightUnit) =>
  inSession(async (dispatch) => {
    const system = convertUnitToConstants(unit);
    const isTaken = await dispatch(changeTarvelUnitIfNeededAction(system));
    if (isTaken) await dispatch(changeSystem(system, 'scale'));
    if (isTaken !== false) return;
    Toast.show(i18n.t('Failed'));
    // It may be somebody else's to decide by now.
    await dispatch(readAboutScale());
  });
