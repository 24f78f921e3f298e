import { useEffect, useLayoutEffect, useState } from 'react';
import launchPicture from '@/static/login/launch.svg';
import type { Phone } from '../phone/Phone';
import { Dialog } from './Dialog';
import { Keyboard } from './Keyboard';

/** The app's frame, with what the phone itself draws over it: its status bar, messages and dialogs. */
export function PhoneScreen({ phone, start }: { phone: Phone; start: number }) {
  const { appState, os } = phone.state;
  const { push } = phone;
  const [dialog] = phone.dialogs.open;
  return (
    <div className={`screen ${os}`}>
      <App key={start} phone={phone} />
      <StatusBar phone={phone} />
      <Keyboard phone={phone} />
      {os === 'ios' && <div className="homeBar" />}
      {appState !== 'active' && (
        <button
          className="homeScreen"
          type="button"
          onClick={() => phone.set({ appState: 'active' })}
        >
          <span>Rivanta</span>
        </button>
      )}
      {push.notice && (
        <button
          className="notice"
          type="button"
          onClick={() => {
            push.show('');
            phone.set({ appState: 'active' });
          }}
        >
          <b>Rivanta</b> {push.notice}
        </button>
      )}
      {dialog && <Dialog dialog={dialog} />}
    </div>
  );
}

/** A phone shows an app's launch picture until the app has drawn something. */
function App({ phone }: { phone: Phone }) {
  const [isOpen, setIsOpen] = useState(false);
  // A browser lets code of a frame that is gone run on when the phone calls it, for as long as the next start takes.
  useLayoutEffect(() => () => phone.appEnded(), [phone]);
  return (
    <>
      <iframe title="Phone" src="./app.html" onLoad={() => setIsOpen(true)} />
      <img className={isOpen ? 'launch over' : 'launch'} src={launchPicture} alt="" />
    </>
  );
}

function StatusBar({ phone }: { phone: Phone }) {
  const time = useClock(phone);
  const isLight = phone.module<{ isLight: () => boolean }>('StatusBar').isLight();
  return (
    <div className={`statusBar ${isLight ? 'light' : ''}`} aria-hidden>
      <span>{time}</span>
      <span>
        {phone.network.state === 'off'
          ? 'No network'
          : phone.network.state === 'on'
            ? '5G'
            : 'Slow'}
      </span>
    </div>
  );
}

/** Hours and minutes on the phone's clock. */
function useClock(phone: Phone): string {
  const { clockAhead } = phone.state;
  const [time, setTime] = useState('');
  useEffect(() => {
    const read = () =>
      setTime(
        new Date(Date.now() + clockAhead).toLocaleTimeString('en-GB', {
          hour: '2-digit',
          minute: '2-digit',
        }),
      );
    read();
    const timer = setInterval(read, 5000);
    return () => clearInterval(timer);
  }, [clockAhead]);
  return time;
}
