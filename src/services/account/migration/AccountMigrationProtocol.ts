import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { nativeModule } from '@/platform/native';

export interface NativeMigration {
  enableEvent: (on: boolean) => void;
}

class IAccountMigrationProtocolModule {
  displayName(): string {
    return 'IAccountMigrationProtocolModule';
  }

  native() {
    return nativeModule<NativeMigration>('AccountMigrationProtocolModule');
  }

  @log
  enableEvent(on: boolean): Promise<void> {
    return this.native().enableEvent(on);
  }
}

/** How an older app tells this one that it is moving someone's data. */
export const AccountMigrationProtocol = new IAccountMigrationProtocolModule();

export const AccountMigrationEvent = new ProtocolEvent<unknown>({
  module: 'AccountMigrationProtocolModule',
  eventName: 'AccountMigrationEvent',
  enableEvent: (on) => AccountMigrationProtocol.enableEvent(on),
});
