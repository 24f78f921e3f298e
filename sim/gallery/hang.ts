import { Phone } from '../phone/Phone';

const names = Object.keys(import.meta.glob('../../src/ui/gallery/shows/*.tsx'))
  .map((path) => path.replace(/^.*\/|\.tsx$/g, ''))
  .sort();

const sizes = { large: [390, 844], small: [320, 568] } as const;

/**
 * Puts a phone under the page when its address names a group of widgets, and answers the group. Without one the page
 * is the wall on which all groups hang side by side, each in a window of its own, as large as a phone's.
 */
export function hang(): string | undefined {
  const address = new URLSearchParams(window.location.search);
  const os = address.get('os') === 'ios' ? 'ios' : 'android';
  const show = address.get('show');
  if (show) {
    const phone = new Phone(window.location.origin);
    phone.set({ os });
    window.phone = phone.port;
    return show;
  }
  const size = address.get('size') === 'small' ? 'small' : 'large';
  document.body.className = 'wall';
  document.body.innerHTML = `
    <nav>
      ${link('390 × 844', { size: 'large', os }, size === 'large')}
      ${link('320 × 568', { size: 'small', os }, size === 'small')}
      ${link('Android', { size, os: 'android' }, os === 'android')}
      ${link('iOS', { size, os: 'ios' }, os === 'ios')}
    </nav>
    ${names.map((name) => frame(name, os, sizes[size])).join('')}`;
  return undefined;
}

const link = (text: string, address: Record<string, string>, current: boolean) =>
  `<a href="?${new URLSearchParams(address)}"${current ? ' aria-current="page"' : ''}>${text}</a>`;

const frame = (name: string, os: string, [width, height]: readonly [number, number]) =>
  `<iframe title="${name}" src="?show=${name}&os=${os}" width="${width}" height="${height}"></iframe>`;
