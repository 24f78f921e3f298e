import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { Vibration } from 'react-native';
import sound from '@/static/sounds/alarm.wav';

const PATTERN = [400, 400, 400];

let player: AudioPlayer | undefined;

/** Rings and vibrates without end, also on a muted phone and while another app is in front. */
export function startAlarm(): void {
  Vibration.vibrate(PATTERN, true);
  if (player) return;
  const started = createAudioPlayer(sound);
  started.loop = true;
  player = started;
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true })
    // In the mode that was set before, it may still be heard.
    .catch(() => {})
    .then(() => {
      if (player === started) started.play();
    })
    .catch(() => {});
}

export function stopAlarm(): void {
  Vibration.cancel();
  // Its `remove` would only take it off a list, and let it ring on.
  player?.pause();
  player?.release();
  player = undefined;
}
