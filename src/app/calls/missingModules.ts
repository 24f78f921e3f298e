import { FileLogger } from '@/app/log/FileLogger';
import { needs } from '@/app/needs';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { hasNativeModule } from '@/platform/native';

/** What works unasked, and the module of the host app that it is off without. */
const unasked = {
  android: {
    Push: 'FirebaseCloudMessageModule',
    'The foreground service': 'ForegroundServiceModule',
    'The health export': 'HealthProviderModule',
  },
  ios: { Push: 'PushMessageModule', 'The health export': 'HealthKitModule' },
};

export function logWhatIsOff(): void {
  for (const [what, module] of Object.entries(unasked[hostOS()]))
    if (!hasNativeModule(module)) FileLogger.log(`${what} is off`, `This build has no ${module}`);
}

export const sayNotInBuild = (): void => needs.showToast(i18n.t('notInThisBuild'));

/** For what a person has asked for: whether the build has the module that it needs. If not, they are told. */
export function requireModule(module: string): boolean {
  if (hasNativeModule(module)) return true;
  FileLogger.log('Asked for in vain', `This build has no ${module}`);
  sayNotInBuild();
  return false;
}
