/*
 * Sets which other apps the phone has, one tick box for each, and gives the phone a browser. The
 * ticks are kept by the links module, which this control asks with has and tells with install.
 */
import { useEffect } from 'react';
import type { OtherApp } from '../../../phone/modules/links';
import type { PanelControl } from '../../PanelControl';

type Links = {
  has: (app: OtherApp) => boolean;
  install: (app: OtherApp, on: boolean) => void;
  browseWith: (browser: (address: string) => void) => void;
};

/**
 * The type demands a name for each OtherApp, and the keys of this record become the tick boxes, in
 * this order.
 */
const names: Record<OtherApp, string> = {
  halvo: 'Halvo',
  pemra4: 'Pemra4',
  googleFit: 'Google Fit',
};

/** What else is on the phone: a browser, Google Fit, and the apps that some watches had before. */
export const control: PanelControl = {
  title: 'Other apps',
  group: 'Phone',
  place: 45,
  Control: ({ phone }) => {
    const links = phone.module<Links>('Links');
    // Done in an effect, as it changes the module and draws nothing; it runs again only when the
    // module is another one.
    useEffect(() => links.browseWith((address) => void window.open(address, '_blank')), [links]);
    return (
      <>
        {(Object.keys(names) as OtherApp[]).map((app) => (
          <label key={app}>
            {`${names[app]} app`}
            <input
              type="checkbox"
              checked={links.has(app)}
              onChange={({ target }) => links.install(app, target.checked)}
            />
          </label>
        ))}
      </>
    );
  },
};
