import { hostOS } from '@/platform/host';

/** A field for the name on the scale, which shows five capitals at most. */
export const aliasField = () =>
  ({
    autoCapitalize: 'characters',
    maxLength: 5,
    keyboardType: hostOS() === 'ios' ? 'ascii-capable' : 'default',
  }) as const;

export const keptOfAlias = (typed: string): string => typed.replace(/[^A-Z]/g, '');
