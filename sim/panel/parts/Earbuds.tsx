/*
 * Shows the equaliser of the phone's sound as bars and as numbers, and offers to start a new
 * session. While the link has an update page open, a dialog lets the user end it as installed or
 * failed, through endOtaPage.
 */
import { endOtaPage } from '../../phone/otaPage';
import type { Phone } from '../../phone/Phone';
import './watch.css';

/** What the listener hears, and the phone's own page for the earbuds' firmware while it is open. */
export function Earbuds({ phone }: { phone: Phone }) {
  const { link, sound } = phone.devices;
  // Levels are fractions of 1: 0.5 gives a bar of 50%. A level of 0 still gets 4%, so that its bar
  // stays visible, while the text below says 0.
  return (
    <>
      <div className={sound.isOn ? 'equaliser' : 'equaliser off'} aria-hidden>
        {sound.levels.map((level, band) => (
          <i key={band} style={{ height: `${Math.max(4, level * 100)}%` }} />
        ))}
      </div>
      <p>
        Equaliser {sound.isOn ? 'on' : 'off'}:{' '}
        {sound.levels.map((level) => Math.round(level * 100)).join(' / ')}
      </p>
      <button type="button" onClick={() => sound.newSession()}>
        Play something else
      </button>
      {link.otaPage && (
        <div className="watchQuestion" role="alertdialog" aria-label="Earbuds update">
          The phone installs {link.otaPage}
          <br />
          <button type="button" onClick={() => void endOtaPage(phone, true)}>
            Installed
          </button>
          <button type="button" onClick={() => void endOtaPage(phone, false)}>
            Failed
          </button>
        </div>
      )}
    </>
  );
}
