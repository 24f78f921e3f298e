import { useState, type MouseEvent } from 'react';
import type { Phone } from '../phone/Phone';
import { keyboardHeight } from '../phone/modules/keyboard';
import './keyboard.css';

const rows = ['1234567890', 'qwertyuiop', 'asdfghjkl@', 'zxcvbnm.-_'];

/** The field keeps the focus while the keys are pressed. */
const stay = (event: MouseEvent) => event.preventDefault();

const app = () => document.querySelector<HTMLIFrameElement>('iframe[title="Phone"]')?.contentWindow;

function press(key: string): void {
  const field = app()?.document.activeElement;
  const event = { key, bubbles: true, cancelable: true };
  if (!field?.dispatchEvent(new KeyboardEvent('keydown', event))) return;
  if (key === 'Backspace') app()?.document.execCommand('delete');
  else if (key === 'Enter') (field as HTMLElement).blur();
  else app()?.document.execCommand('insertText', false, key);
}

/** The phone's on-screen keyboard, over the lower part of the app. */
export function Keyboard({ phone }: { phone: Phone }) {
  const [capital, setCapital] = useState(false);
  if (!phone.module<{ shown: () => boolean }>('Keyboard').shown()) return null;
  const key = (name: string, label = name, width = 1) => (
    <button key={name} type="button" style={{ flex: width }} onClick={() => press(name)}>
      {label}
    </button>
  );
  return (
    <div className="keyboard" style={{ height: keyboardHeight }} onMouseDown={stay}>
      {rows.map((row) => (
        <div key={row}>{[...(capital ? row.toUpperCase() : row)].map((name) => key(name))}</div>
      ))}
      <div>
        <button type="button" aria-pressed={capital} onClick={() => setCapital(!capital)}>
          ⇧
        </button>
        {key(' ', 'space', 5)}
        {key('Backspace', '⌫')}
        {key('Enter', 'done', 2)}
      </div>
    </div>
  );
}
