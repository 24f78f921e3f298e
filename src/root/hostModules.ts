import type { CalendarUtilsModule } from '@/app/db/CalendarUtils';
import type { PermissionModule } from '@/app/permissions/iosPermissions';
import type { NativeMessaging } from '@/app/push/FirebaseCloudMessage';
import type { NativePush, PushEvent } from '@/app/push/PushMessage';
import type { TimerModule } from '@/app/timers/TimerUtils';
import type { DeviceEvents } from '@/device/contract/DeviceEvents';
import type { DeviceModules } from '@/device/contract/DeviceModules';
import type { ScaleEvents, ScaleModules } from '@/scale/services/link/contract';
import type { NativeMigration } from '@/services/account/migration/AccountMigrationProtocol';
import type { FileUtilsModule } from '@/services/faces/repository/FileUtils';
import type { ScreenIdleModule } from '@/services/firmware/ScreenIdelUtil';
import type { HealthKitModule } from '@/sync/healthPlatforms/HealthKitModule';
import type { HealthProviderModule } from '@/sync/healthPlatforms/HealthProviderModule';
import type { ForegroundServiceModule } from './AndroidForegroundService';

/** All modules that the app calls by name. `scripts/hostModules.mjs` writes their document from here. */
export interface HostModules extends DeviceModules, ScaleModules {
  AccountMigrationProtocolModule: NativeMigration;
  CalendarUtilsModule: CalendarUtilsModule;
  FileUtilsModule: FileUtilsModule;
  FirebaseCloudMessageModule: NativeMessaging;
  ForegroundServiceModule: ForegroundServiceModule;
  HealthKitModule: HealthKitModule;
  HealthProviderModule: HealthProviderModule;
  PermissionUtilsModule: PermissionModule;
  PushMessageModule: NativePush;
  ScreenIdleModule: ScreenIdleModule;
  TimerUtilsModule: TimerModule;
}

/** The events that it hears from them, with what they bring. */
export interface HostEvents extends DeviceEvents, ScaleEvents {
  /** An older app has begun to move the person's data. */
  AccountMigrationProtocolModule: { AccountMigrationEvent: unknown };
  PushMessageModule: { PushMessageEvent: PushEvent };
  /** The id of a timer that has run out. */
  TimerUtilsModule: { TimerUtilsEvent: number };
}
