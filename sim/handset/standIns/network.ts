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
      return handset.late(() => this.answer.text())();
    }
    async arrayBuffer() {
      const bytes = await handset.late(() => this.answer.arrayBuffer())();
      return handset.global.Uint8Array.from(new Uint8Array(bytes)).buffer;
    }
  }

  class NativeRequest extends SharedObject {
    private readonly ending = new AbortController();

    constructor(private readonly response: NativeResponse) {
      super();
    }

    start = handset.late(
      async (address: string, { method, headers }: Init, body: Uint8Array | null) => {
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
      },
    );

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
