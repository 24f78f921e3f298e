/*
 * Turns the phone's answer to a permission request into a plain yes or no.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'PermissionUtilsModule',
  only: 'ios',
  create: ({ permissions }) => ({
    requestPermission: (kind: string) => permissions.ask(kind) === 'granted',
  }),
};
