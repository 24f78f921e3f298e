import { log } from '@/app/calls/log';
import { nativeModule, onNativeEvent } from '@/platform/native';

export interface NativePush {
  /** Asks the phone's owner. Tokens and messages follow as events. */
  init: () => void;
  /** Whether the service has taken the last token. */
  updateTokenSuccess: (ok: boolean) => void;
  subscribeToTopic: (topic: string, on: boolean) => void;
}

export interface PushEvent {
  /** 0 brings a new push token, 1 a message. */
  type: number;
  content: string;
}

type Receiver = (content: string) => void;

class PushMessageModule {
  private receivers: Receiver[] = [];

  displayName(): string {
    return 'PushMessageModule';
  }

  native() {
    return nativeModule<NativePush>(this.displayName());
  }

  /** Hears tokens and messages for the life of the app; answers the way to stop. */
  start(): () => void {
    return onNativeEvent<PushEvent>(this.displayName(), 'PushMessageEvent', ({ type, content }) =>
      this.receivers[type]?.(content),
    );
  }

  init(onRegister: Receiver, onNotify: Receiver): Promise<void> {
    this.receivers = [onRegister, onNotify];
    return this.native().init();
  }

  @log
  updateTokenSuccess(ok: boolean): Promise<void> {
    return this.native().updateTokenSuccess(ok);
  }

  @log
  subscribeToTopic(topic: string, on: boolean): Promise<void> {
    return this.native().subscribeToTopic(topic, on);
  }
}

/** Push messages on iOS. */
export const PushMessage = new PushMessageModule();
