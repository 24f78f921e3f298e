import type { StandIn } from '../StandIn';

const short = (name: string) => name.replace('android.permission.', '');

export const standIn: StandIn = (handset) => {
  const { permissions } = handset.phone;
  const ask = (name: string) => permissions.ask(short(name));
  return {
    modules: {
      PermissionsAndroid: {
        checkPermission: handset.late((name: string) => permissions.isGranted(short(name))),
        requestPermission: handset.late(ask),
        requestMultiplePermissions: handset.late((names: string[]) =>
          Object.fromEntries(names.map((name) => [name, ask(name)])),
        ),
      },
    },
  };
};
