import type { StandIn } from '../StandIn';

const short = (name: string) => name.replace('android.permission.', '');

export const standIn: StandIn = (handset) => {
  const { permissions } = handset.phone;
  const isGranted = (name: string) => permissions.isGranted(short(name));
  const ask = (name: string) => permissions.ask(short(name));
  const askAll = handset.late((names: string[]) =>
    Object.fromEntries(names.map((name) => [name, ask(name)])),
  );
  let isAsking = false;
  return {
    modules: {
      PermissionsAndroid: {
        checkPermission: handset.late(isGranted),
        requestPermission: handset.late(ask),
        requestMultiplePermissions(names: string[]) {
          if (names.every(isGranted)) return askAll(names);
          // The framework keeps one answer until the app is in front again, and loses the others.
          if (isAsking) return new Promise(() => {});
          isAsking = true;
          return askAll(names).finally(() => (isAsking = false));
        },
      },
    },
  };
};
