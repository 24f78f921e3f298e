import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { nativeModule } from '@/platform/native';

export interface NativeMessaging {
  /** Answers the phone's push token. */
  registerFirebaseCloudMessaging: () => string;
  /** Subscribes to a topic's messages, or no longer. Messages are shown without the app. */
  needSubscribeToSpecificTopic: (topic: string, on: boolean) => void;
}

/** Whoever has the token can write to this phone, so the log of calls shows a mask. */
class PushToken {
  constructor(readonly text: string) {}

  toJSON(): string {
    return '***';
  }
}

class IFirebaseCloudMessageModule {
  displayName(): string {
    return 'IFirebaseCloudMessageModule';
  }

  native() {
    return nativeModule<NativeMessaging>('FirebaseCloudMessageModule');
  }

  async registerFirebaseCloudMessaging(): Promise<string> {
    return (await this.register()).text;
  }

  @log
  private async register(): Promise<PushToken> {
    return new PushToken(await this.native().registerFirebaseCloudMessaging());
  }

  @log
  needSubscribeToSpecificTopic(topic: string, on: boolean): Promise<void> {
    return this.native().needSubscribeToSpecificTopic(topic, on);
  }
}

/** Push messages on Android. */
export const FirebaseCloudMessage = new IFirebaseCloudMessageModule();

// An agreed name without a caller here.
export const FirebaseTokenUpdateEvent = new ProtocolEvent<string>({
  module: 'FirebaseCloudMessageModule',
  eventName: 'FirebaseCloudMessageEvent',
});
