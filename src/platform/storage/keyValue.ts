import { texts } from './texts';

/** What is to stand under a key; null where nothing is. */
interface Change {
  text: string | null;
}

/** The newest change of each key that the phone hasn't made yet. */
const waiting = new Map<string, Change>();
let isFull = false;

/** Answers whether the phone made the change. */
async function make(key: string, change: Change): Promise<boolean> {
  try {
    await (change.text === null ? texts.removeItem(key) : texts.setItem(key, change.text));
  } catch {
    return false;
  }
  if (waiting.get(key) === change) waiting.delete(key);
  return true;
}

/** What was refused gets another try when the phone takes something again: one, as some of it may never fit. */
async function put(key: string, text: string | null): Promise<void> {
  const change = { text };
  waiting.set(key, change);
  const isMade = await make(key, change);
  const hasRoomAgain = isMade && isFull;
  isFull = !isMade;
  if (hasRoomAgain) for (const [refused, its] of waiting) void make(refused, its);
}

/** Texts under keys, kept by the phone. What it has no room for is kept here until it has. */
export const keyValue = {
  getItem: async (key: string): Promise<string | null> => {
    const change = waiting.get(key);
    return change ? change.text : texts.getItem(key);
  },
  setItem: (key: string, text: string): Promise<void> => put(key, text),
  removeItem: (key: string): Promise<void> => put(key, null),

  /** Whether the phone refused what was written last. */
  isFull: (): boolean => isFull,

  /** Knows only what the phone has, as after a start of the app. */
  forgetCopies(): void {
    waiting.clear();
    isFull = false;
  },
};
