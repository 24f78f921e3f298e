import type { PanelControl } from '../PanelControl';

/** Which messages this phone hears. */
export const control: PanelControl = {
  title: 'Push messages',
  place: 50,
  Control: ({ phone: { push } }) => (
    <p>{push.topics.size > 0 ? `Topics: ${[...push.topics].join(', ')}` : 'No topics yet'}</p>
  ),
};
