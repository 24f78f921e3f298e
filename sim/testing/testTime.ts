import { setClock } from '../phone/setClock';

/** Tests and flows begin then, whenever they are run: on a quiet afternoon, far from the end of its hour, week and month. */
const BEGIN = Date.parse('2026-12-16T14:10:00Z');

/** Sets this process's clock to that time; answers by how much it is ahead now, and the way back. */
export function beginTestTime(): { ahead: number; setBack: () => void } {
  const ahead = BEGIN - Date.now();
  return { ahead, setBack: setClock(globalThis, (time) => time + ahead) };
}
