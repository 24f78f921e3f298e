import type { Phone } from '../phone/Phone';

const never = new Promise<never>(() => {});
const send = globalThis.fetch;

/**
 * Puts the phone under an app that can be closed in the middle of its work, as people and phones do: what it then waits for
 * never comes, and what it still writes is lost. The next app has to be loaded anew.
 */
export function untilClosed(phone: Phone) {
  let isOpen = true;
  let requests = 0;
  const fetchOver = phone.network.over(send);
  const { port } = phone;
  globalThis.phone = {
    ...port,
    call: (...args) => (isOpen ? port.call(...args) : never),
    writeBytes: (...args) => (isOpen ? port.writeBytes(...args) : undefined),
  };
  /** The whole answer: its end may take longer to come than its begin. */
  const fetchWhole: typeof fetch = async (...args) => {
    const { status, headers, body } = await fetchOver(...args);
    const content = body && (await new Response(body).arrayBuffer());
    return new Response(content, { status, headers });
  };
  globalThis.fetch = async (...args) => {
    if (!isOpen) return never;
    requests += 1;
    const answer = await fetchWhole(...args).finally(() => (requests -= 1));
    return isOpen ? answer : never;
  };
  return {
    isWaiting: () => requests > 0,
    close(): void {
      isOpen = false;
      phone.appEnded();
    },
  };
}
