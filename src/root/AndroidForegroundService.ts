import { hostOS } from '@/platform/host';
import { nativeModule } from '@/platform/native';

export interface ForegroundServiceModule {
  /** Called at each start, also before nearby devices are allowed: Android 14 refuses a service for them till then. */
  startService: () => void;
}

const service = nativeModule<ForegroundServiceModule>('ForegroundServiceModule');

/** Keeps Android from ending the app while it works for a watch in the background. */
export async function AndroidForegroundService(): Promise<void> {
  if (hostOS() === 'android') await service.startService();
}
