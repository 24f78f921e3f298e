import type { ReactNode } from 'react';

/** The picture of the phone's camera, which tells what codes it sees. */
export function QrCamera(_: { onRead: (text: string) => void }): ReactNode {
  throw new Error('This build has no camera that reads codes');
}
