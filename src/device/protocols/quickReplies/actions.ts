import { notBuilt } from '../../notBuilt';

export const getDefaultSms = notBuilt<() => Promise<string[] | undefined>>('getDefaultSms');
export const addDefaultSms = notBuilt<(text: string) => Promise<unknown>>('addDefaultSms');
export const deleteDefaultSms =
  notBuilt<(position: number) => Promise<unknown>>('deleteDefaultSms');
