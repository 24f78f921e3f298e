import { texts } from './texts';

interface Change {
  /** What is to stand under the key; null where nothing is. */
  text: string | null;
  /** After so many texts that the phone takes, it is asked again: twice as many each time, as some may never fit. */
  pause: number;
  left: number;
}

/** The newest change of each key that the phone hasn't made yet. */
const waiting = new Map<string, Change>();

/** Answers whether the phone made the change. */
async function make(key: string, change: Change): Promise<boolean> {
  try {
    await (change.text === null ? texts.removeItem(key) : texts.setItem(key, change.text));
  } catch {
    change.left = change.pause;
    change.pause *= 2;
    return false;
  }
  if (waiting.get(key) === change) waiting.delete(key);
  return true;
}

async function put(key: string, text: string | null): Promise<void> {
  const change = { text, pause: 1, left: 0 };
  waiting.set(key, change);
  if (!(await make(key, change))) return;
  for (const [refused, its] of waiting) if (--its.left === 0) void make(refused, its);
}

/** Texts under keys, kept by the phone. What it has no room for is kept here until it has. */
export const keyValue = {
  getItem: async (key: string): Promise<string | null> => {
    const change = waiting.get(key);
    return change ? change.text : texts.getItem(key);
  },
  setItem: (key: string, text: string): Promise<void> => put(key, text),
  removeItem: (key: string): Promise<void> => put(key, null),

  /** Whether the phone refused something that it hasn't taken since. */
  isFull: (): boolean => [...waiting.values()].some(({ pause }) => pause > 1),

  /** Knows only what the phone has, as after a start of the app. */
  forgetCopies: (): void => waiting.clear(),
};
