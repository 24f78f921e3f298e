/** Why the app asks for something of the phone, and what to do after a refusal. */
export const permissions = {
  NSPhotoLibraryUsageDescription:
    'Quillmor needs to access your photo library for you to add personal avatar or create custom watch face',
  NSPhotoLibraryAddUsageDescription:
    'Quillmor needs to access your photo library to save your pictures',
  NSCameraUsageDescription:
    'Quillmor needs to access your camera for you to pair with the watch, create custom watch face, or add personal avatar',
  NSMicrophoneUsageDescription: 'Quillmor needs to access your microphone to record videos',
  NSBluetoothPeripheralUsageDescription: 'Quillmor requires Bluetooth to connect to our device',
  NSLocationWhenInUseUsageDescription:
    'Quillmor needs to access your location to get accurrate weather information',
  NSLocationAlwaysUsageDescription:
    'Quillmor needs to access your location to keep the weather on your watch up to date',
  NSAppleMusicUsageDescription: 'Quillmor needs to access your music to control it from your watch',
  NSCalendarsUsageDescription:
    'Quillmor needs to access your calendar to show events on your watch',
  PERMISSION_TIP: 'To ensure you can enjoy all features, some permissions are required.',
  new_bluetooth_alert:
    'To use bluetooth, you need to allow Nearby devices Permission from system settings.',
  androidNeedLocationForBluetooth: 'Quillmor needs location permission to use bluetooth',
  androidNeedLocationForWifi: 'Quillmor needs location permission to get wifi SSID',
  locationErrorToast: 'Positioning is not available, please check it!',
} as const;
