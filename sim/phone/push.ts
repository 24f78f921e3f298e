/** What the phone's push services know: the topics it hears and the messages it got. */
export function createPush(changed: () => void) {
  const topics = new Set<string>();
  return {
    topics,
    token: 'push-token-of-this-phone',
    subscribe(topic: string, on: boolean): void {
      if (on) topics.add(topic);
      else topics.delete(topic);
      changed();
    },
  };
}

export type Push = ReturnType<typeof createPush>;
