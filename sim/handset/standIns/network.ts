import { idle, SharedObject, type StandIn } from '../StandIn';

interface Init {
  method: string;
  headers: [string, string][];
}

const unreachable = {
  android: 'java.net.UnknownHostException: Unable to resolve host',
  ios: 'The Internet connection appears to be offline.',
};

/** Expo's `fetch`, and whether there is a network. */
export const standIn: StandIn = (handset) => {
  const { network } = handset.phone;
  const state = () => ({
    type: 'wifi',
    isConnected: network.state !== 'off',
    isInternetReachable: true,
  });
  const asking = <Args extends unknown[], Answer>(work: (...args: Args) => Answer) =>
    handset.awaiting('service', handset.late(work));
  let known = network.state;
  handset.phone.watch(() => {
    if (known !== network.state) handset.emit('netInfo.networkStatusDidChange', state());
    known = network.state;
  });

  // Its heir reaches these through `super`: they can't be fields.
  class NativeResponse extends SharedObject {
    declare answer: Response;

    get status() {
      return this.answer.status;
    }
    get statusText() {
      return this.answer.statusText;
    }
    get url() {
      return this.answer.url;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    text() {
      return asking(() => this.answer.text())();
    }
    async arrayBuffer() {
      const bytes = await asking(() => this.answer.arrayBuffer())();
      return handset.global.Uint8Array.from(new Uint8Array(bytes)).buffer;
    }
  }

  class NativeRequest extends SharedObject {
    private readonly ending = new AbortController();

    constructor(private readonly response: NativeResponse) {
      super();
    }

    start = asking(async (address: string, { method, headers }: Init, body: Uint8Array | null) => {
      const init = {
        method,
        headers,
        body: body && Buffer.from(body),
        signal: this.ending.signal,
      };
      try {
        this.response.answer = await network.over(fetch)(address, init);
      } catch {
        throw new Error(unreachable[handset.os]);
      }
    });

    cancel() {
      this.ending.abort();
    }
  }

  return {
    modules: {
      RNCNetInfo: {
        ...idle('addListener', 'removeListeners', 'configure'),
        getCurrentState: handset.late(state),
      },
    },
    expo: { ExpoFetchModule: { NativeResponse, NativeRequest } },
  };
};
