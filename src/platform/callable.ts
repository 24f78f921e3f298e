import { registerCallableModule } from 'react-native';

/** Lets the host app call these operations by name, for as long as the app runs. */
export const registerCallable = (name: string, operations: Record<string, () => void>): void =>
  registerCallableModule(name, operations);
