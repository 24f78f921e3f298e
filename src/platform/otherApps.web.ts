/*
 * Asks the page by package name; a failed call rejects instead of answering false.
 */
import { call } from './page';

export const isAppInstalled = (packageName: string): Promise<boolean> =>
  call('Links', 'hasPackage', packageName);
