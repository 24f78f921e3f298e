import type { DeviceModules } from '@/device/contract/DeviceModules';
import type { Device } from './Device';
import type { Memory } from './Memory';

type Answering<Operation> = Operation extends (...args: infer Args) => infer Answer
  ? (device: Device, ...args: Args) => Answer | Promise<Answer>
  : never;

/** What the linked device does with the calls of one module. Each file of `protocols/` exports one as `protocol`. */
export interface Protocol {
  module: keyof DeviceModules;
  answers: Record<string, (device: Device, ...args: never[]) => unknown>;
}

/** Holds the answers to what the app expects of the module. */
export const protocolOf = <Module extends keyof DeviceModules>(
  module: Module,
  answers: {
    [Operation in keyof DeviceModules[Module]]: Answering<DeviceModules[Module][Operation]>;
  },
): Protocol => ({ module, answers: answers as Protocol['answers'] });

/** Answers what the device remembers. */
export const tells =
  <Key extends keyof Memory>(key: Key) =>
  ({ memory }: Device): Memory[Key] =>
    memory[key];

/** Remembers what the app sends. */
export const takes =
  <Key extends keyof Memory>(key: Key) =>
  ({ memory }: Device, value: Memory[Key]): void => {
    memory[key] = value;
  };

/** Switches an event on or off for the length of this link. */
export const switches =
  (event: string) =>
  (device: Device, on: boolean): void =>
    device.listen(event, on);
