import { hostOS } from '@/platform/host';
import { nativeModule } from '@/platform/native';

const service = nativeModule<{ startService: () => void }>('ForegroundServiceModule');

/** Keeps Android from ending the app while it works for a watch in the background. */
export async function AndroidForegroundService(): Promise<void> {
  if (hostOS() === 'android') await service.startService();
}
