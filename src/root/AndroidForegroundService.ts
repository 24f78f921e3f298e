import { hostOS } from '@/platform/host';
import { nativeModule } from '@/platform/native';

export interface ForegroundServiceModule {
  startService: () => void;
}

const service = nativeModule<ForegroundServiceModule>('ForegroundServiceModule');

/** Keeps Android from ending the app while it works for a watch in the background. */
export async function AndroidForegroundService(): Promise<void> {
  if (hostOS() === 'android') await service.startService();
}
