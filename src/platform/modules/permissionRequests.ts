// Each package is read only when its permission is asked for: the calendar's is at every start.
const requests = {
  camera: async () => (await import('expo-camera')).Camera.requestCameraPermissionsAsync(),
  location: async () => (await import('expo-location')).requestForegroundPermissionsAsync(),
  photoLibrary: async () =>
    (await import('expo-image-picker')).requestMediaLibraryPermissionsAsync(),
  readCalendar: async () => (await import('expo-calendar')).requestCalendarPermissions(),
};

/** Whether the app may use it. iOS asks its owner the first time, and the answer waits for that. */
export const requestPermission = async (kind: keyof typeof requests): Promise<boolean> =>
  (await requests[kind]()).granted;
