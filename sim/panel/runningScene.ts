import { keptRecord } from '../phone/jsonFile';
import type { Phone } from '../phone/Phone';

/** The scene with which the phone began, and who was signed in then. It outlives the page, as the phone does. */
export const runningScene = (phone: Phone) =>
  keptRecord(phone.disk, 'scene.json', { name: 'first start', email: '' });

export function noteScene(phone: Phone, name: string): void {
  const { email = '' } = JSON.parse(phone.disk.texts.get('AppStorage') ?? '{}') as {
    email?: string;
  };
  runningScene(phone).set({ name, email });
}
