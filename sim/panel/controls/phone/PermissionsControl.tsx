/*
 * Sets the answer for each permission group, and location services apart from them. Choices go
 * straight to the phone's permissions object, and the shown values are read back from it, so the
 * control has no state to keep in step. While settingsAreOpen holds, a status line says that the
 * change is to be made here.
 */
import type { PermissionResult } from '@/platform/phonePort';
import { permissionGroups, type PermissionGroup } from '../../../phone/permissions';
import type { PanelControl } from '../../PanelControl';

/**
 * The keys are the values of the options and reach permissions.set as they are: "Refused for good"
 * sets never_ask_again. The type demands a label for each result.
 */
const answers: Record<PermissionResult, string> = {
  granted: 'Granted',
  denied: 'Refused',
  never_ask_again: 'Refused for good',
};

/** How the phone's owner answers when the app asks. */
export const control: PanelControl = {
  title: 'Permissions',
  group: 'Phone',
  place: 40,
  Control: ({ phone: { permissions } }) => (
    <>
      {permissions.settingsAreOpen && (
        <p role="status">
          The app led you to the phone&apos;s settings: change its permissions here.
        </p>
      )}
      {(Object.keys(permissionGroups) as PermissionGroup[]).map((group) => (
        <label key={group}>
          {group}
          <select
            value={permissions.answerOf(group)}
            onChange={({ target }) => permissions.set(group, target.value as PermissionResult)}
          >
            {Object.entries(answers).map(([answer, name]) => (
              <option key={answer} value={answer}>
                {name}
              </option>
            ))}
          </select>
        </label>
      ))}
      <label>
        Location services
        <input
          type="checkbox"
          checked={permissions.locationServices}
          onChange={({ target }) => permissions.setLocationServices(target.checked)}
        />
      </label>
    </>
  ),
};
