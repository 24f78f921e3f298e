/*
 * Keeps the quick replies, putting a new array in memory with each change.
 */
import { protocolOf, tells } from '../Protocol';

const MOST_REPLIES = 10;

/**
 * Turns a position counted from 1 into an index: 1 gives 0. Position 0 gives -1, which is not in
 * the array, so it throws, as does any position past the end.
 */
function at(replies: string[], position: number): number {
  if (!(position - 1 in replies)) throw new Error(`The watch has no quick reply ${position}`);
  return position - 1;
}

export const protocol = protocolOf('DefaultSmsProtocolModule', {
  getSmsList: tells('quickReplies'),
  // Five replies are there from the start, so five more fit.
  addSms: ({ memory }, text) => {
    if (memory.quickReplies.length >= MOST_REPLIES)
      throw new Error(`Room for ${MOST_REPLIES} quick replies only`);
    memory.quickReplies = [...memory.quickReplies, text];
  },
  // A wrong position throws before memory changes. Later replies move up by one.
  deleteSms: ({ memory }, position) => {
    const { quickReplies } = memory;
    memory.quickReplies = quickReplies.toSpliced(at(quickReplies, position), 1);
  },
  editSms: ({ memory }, position, text) => {
    const { quickReplies } = memory;
    memory.quickReplies = quickReplies.with(at(quickReplies, position), text);
  },
  getMaxSmsCount: () => MOST_REPLIES,
});
