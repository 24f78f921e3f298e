import { act } from '@testing-library/react';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { stateStore } from '@/app/store/stateStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { settled } from './fingers';

// For what a test isn't about: it saves the pages that lead there.

export async function run(operation: StoreOperation<unknown>): Promise<void> {
  await act(async () => void (await stateStore.dispatch(operation)));
  await settled();
}

export const signIn = ({ email, password }: { email: string; password: string }): Promise<void> =>
  run(emailAuthAction(email, password));

/** What lies on the root stack, the page in front last. */
export const pages = (): string[] | undefined =>
  NavigationHelper.find('Main')
    ?.navigator.getRootState()
    ?.routes.map(({ name }) => name);
