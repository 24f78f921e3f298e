import type { Phone } from '../phone/Phone';
import { unfollowedFetch } from './followWork';

const never = new Promise<never>(() => {});
const timers = { setTimeout, setInterval };

/**
 * Puts the phone under an app that can be closed in the middle of its work, as people and phones do: what it then waits for
 * never comes, its timers never end, and what it still writes is lost. The next app has to be loaded anew.
 */
export function untilClosed(phone: Phone) {
  let isOpen = true;
  let requests = 0;
  const fetchOver = phone.network.over(unfollowedFetch);
  const { port } = phone;
  /** Neither an answer nor a failure reaches an app that was closed meanwhile. */
  const whileOpen = <Answer>(work: () => Promise<Answer>): Promise<Answer> =>
    isOpen ? work().finally(() => (isOpen ? undefined : never)) : never;
  // A time limit would wake the closed app, and it would go on with the phone and the service of the next.
  for (const [name, start] of Object.entries(timers))
    Object.assign(globalThis, {
      [name]: (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
        start(() => isOpen && run(...args), ms),
    });
  globalThis.phone = {
    ...port,
    call: (...args) => whileOpen(() => port.call(...args)),
    writeBytes: (...args) => (isOpen ? port.writeBytes(...args) : undefined),
  };
  /** The whole answer: its end may take longer to come than its begin. */
  const fetchWhole: typeof fetch = async (...args) => {
    const { status, headers, body } = await fetchOver(...args);
    const content = body && (await new Response(body).arrayBuffer());
    return new Response(content, { status, headers });
  };
  globalThis.fetch = (...args) =>
    whileOpen(() => {
      requests += 1;
      return fetchWhole(...args).finally(() => (requests -= 1));
    });
  return {
    isWaiting: () => requests > 0,
    close(): void {
      isOpen = false;
      Object.assign(globalThis, timers);
      phone.appEnded();
    },
  };
}
