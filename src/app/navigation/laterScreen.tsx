import { useEffect, useReducer, type ComponentType, type ReactNode } from 'react';

type Read = () => Promise<unknown>;

const unread = new Set<Read>();
const reads = new WeakMap<object, Read>();

/** So long the first page has the phone to itself. */
const FIRST_PAGE_MS = 500;

/** What can wait leaves the first page its time. */
export const afterFirstPage = (): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, FIRST_PAGE_MS));

/** Reads the code of every later screen, one after the other. Whoever is the first page calls it once it stands. */
export async function readLaterScreens(): Promise<void> {
  await afterFirstPage();
  for (const read of unread) await read().catch(() => {});
}

/** Reads the code of a screen that is about to open. */
export async function readScreen(screen: object): Promise<void> {
  await reads
    .get(screen)?.()
    .catch(() => {});
}

/** A screen whose code is read after the first page, or at the latest when it opens. */
export function laterScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): (props: Props) => ReactNode {
  let Screen: ComponentType<Props> | undefined;
  const read = async () => {
    Screen ??= await load();
    unread.delete(read);
  };
  unread.add(read);

  function LaterScreen(props: Props) {
    const [, drawAgain] = useReducer((count: number) => count + 1, 0);
    // The code may come between this drawing and its effect.
    const isMissing = !Screen;
    useEffect(() => {
      if (isMissing) void read().then(drawAgain, () => {});
    }, [isMissing]);
    return Screen ? <Screen {...props} /> : null;
  }
  reads.set(LaterScreen, read);
  return LaterScreen;
}
