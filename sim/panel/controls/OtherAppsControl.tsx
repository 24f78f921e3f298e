import { useEffect } from 'react';
import { olderApps, type OlderApp } from '../../phone/modules/links';
import type { PanelControl } from '../PanelControl';

type Links = {
  has: (app: OlderApp) => boolean;
  install: (app: OlderApp, on: boolean) => void;
  browseWith: (browser: (address: string) => void) => void;
};

/** What else is on the phone: a browser, and the apps that some watches had before. */
export const control: PanelControl = {
  title: 'Other apps',
  group: 'Phone',
  place: 45,
  Control: ({ phone }) => {
    const links = phone.module<Links>('Links');
    useEffect(() => links.browseWith((address) => void window.open(address, '_blank')), [links]);
    return (
      <>
        {olderApps.map((app) => (
          <label key={app}>
            {`${app[0]?.toUpperCase()}${app.slice(1)} app`}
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
