import type { RequestResult } from '@/app/net/RequestOptions';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { assignNewMaster, deleteUser, resetRegisterUsers } from '@/scale/services/client';
import { bodyOf, type ScaleAnswer, type ScaleUser } from '@/scale/services/records';
import { aboutScale } from '@/scale/services/state/aboutScale';
import { roleWasHandedOver } from '@/scale/services/state/currentScale';
import { clearTarvelInfos } from '@/scale/services/state/writers';
import { topicMap } from '@/scale/services/topicMap';

const SECOND_TOPIC_MS = 1000;

export interface ScaleMemberEntry extends ScaleUser {
  /** What their badge reads. */
  name: string;
}

export const initialsOf = (pseudonym: string): string =>
  pseudonym.length > 2 ? pseudonym.slice(0, 2).toUpperCase() : pseudonym;

/** The users of an answer of 200, in its order. */
export function membersOf(answer: ScaleAnswer<{ users: ScaleUser[] }>) {
  const users = bodyOf(answer)?.users;
  if (!Array.isArray(users)) return undefined;
  return users.map(({ pseudonym, master, userIndex }): ScaleMemberEntry => ({
    name: initialsOf(pseudonym || ' '),
    master,
    userIndex,
    pseudonym,
  }));
}

// Each of these answers true when the service has done it.

export const removeMember = (userIndex: number) =>
  aboutScale(
    async (_, { accountId, mac }) => (await deleteUser(accountId, mac, userIndex)).code === 204,
  );

const forgetAfter = (
  leave: (accountId: string, mac: string | undefined) => Promise<RequestResult>,
) =>
  aboutScale(async (dispatch, { accountId, mac }) => {
    const hasLeft = (await leave(accountId, mac)).code === 204;
    if (hasLeft) dispatch(clearTarvelInfos());
    return hasLeft;
  });

/** Gives up the person's own slot, and forgets the scale. */
export const leaveScale = (userIndex: number) =>
  forgetAfter((accountId, mac) => deleteUser(accountId, mac, userIndex));

/** Of a scale whose set-up broke off before it knew anybody. */
export const leaveUnfinishedScale = () => forgetAfter(resetRegisterUsers);

export const handOverRole = (heir: number) =>
  aboutScale(async (dispatch, { accountId, mac }) => {
    const isDone = (await assignNewMaster(accountId, mac, heir)).code === 204;
    if (isDone) await dispatch(roleWasHandedOver(mac));
    return isDone;
  });

/** Ends the scale's push messages. */
export const leaveTopics = (): StoreOperation => (dispatch) => {
  const leave = (topic: string) => void dispatch(subscribeToTopic(topic, false)).catch(noop);
  leave('tarvel');
  setTimeout(() => leave(topicMap.reminder), SECOND_TOPIC_MS);
};
