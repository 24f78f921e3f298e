import { permission } from '../permission';
import type { StandIn } from '../StandIn';

export const standIn: StandIn = (handset) => {
  const { get, request } = permission(handset, 'location');
  const dialog = { message: 'Turn on location?', ok: 'OK', cancel: 'No, thanks' };
  return {
    expo: {
      ExpoLocation: {
        getForegroundPermissionsAsync: get,
        requestForegroundPermissionsAsync: request,
        getCurrentPositionAsync: handset.late(async () => ({
          coords: await handset.call('Position', 'read'),
          timestamp: Date.now(),
        })),
        hasServicesEnabledAsync: handset.late(() => handset.phone.permissions.locationServices),
        enableNetworkProviderAsync: handset.late(() =>
          handset.call('Permissions', 'requireLocationServices', dialog),
        ),
      },
    },
  };
};
