import { SharedObject, type StandIn } from '../StandIn';

/** The only sound that the app plays is its alarm. */
export const standIn: StandIn = (handset) => {
  const { ring } = handset.phone.module<{ ring: (on: boolean) => void }>('Alarm');

  class AudioPlayer extends SharedObject {
    play() {
      ring(true);
    }
    pause() {
      ring(false);
    }
    override release() {
      ring(false);
      super.release();
    }
    /** Takes the player off the module's list, and nothing else. */
    remove() {}
    replace() {}
  }

  return { expo: { ExpoAudio: { AudioPlayer, setAudioModeAsync: handset.late(() => {}) } } };
};
