import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import type { DeviceModules } from '../contract/DeviceModules';
import type { Switched } from '../contract/Switched';
import { deviceModule } from '../deviceModule';

/** What the wrapper of a feature begins with: the phone's part of it, and the name for queue, log and memory. */
export function protocolModule<Name extends keyof DeviceModules>(name: Name) {
  return class {
    displayName(): string {
      return `I${name}`;
    }

    native() {
      return deviceModule(name);
    }
  };
}

type SwitchedName = {
  [Name in keyof DeviceModules]: DeviceModules[Name] extends Switched ? Name : never;
}[keyof DeviceModules];

/** The same for a feature with an event that has to be switched on. */
export function switchedModule<Name extends SwitchedName>(name: Name) {
  class SwitchedModule extends protocolModule(name) {
    @log
    enableEvent(on: boolean): Promise<void> {
      return deviceModule<SwitchedName>(name).enableEvent(on);
    }

    /** The event of that name. What it brings is also what the operation `renews` reads. */
    event<Payload = unknown>(eventName: string, renews?: string): ProtocolEvent<Payload> {
      return new ProtocolEvent<Payload>({
        module: name,
        eventName,
        enableEvent: (on) => this.enableEvent(on),
        renews: renews && `${this.displayName()}.${renews}`,
      });
    }
  }
  return SwitchedModule;
}
