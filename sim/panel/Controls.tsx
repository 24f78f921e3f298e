import { useState } from 'react';
import {
  foldedGroups,
  type ControlProps,
  type PanelControl,
  type PanelGroup,
} from './PanelControl';

const found = import.meta.glob<PanelControl>('./controls/*/*.tsx', {
  eager: true,
  import: 'control',
});
const controls = Object.values(found).sort((a, b) => a.place - b.place);

/** Two columns: what a hand reaches for, and the groups. A folded group stays in the page, and goes on working. */
export function Controls(props: ControlProps) {
  const [open, setOpen] = useState<PanelGroup>('Watch');
  const sections = (wanted: PanelGroup) =>
    controls
      .filter(({ group }) => group === wanted)
      .map(({ title, Control }) => (
        <section key={title} aria-label={title}>
          <h2>{title}</h2>
          <Control {...props} />
        </section>
      ));

  return (
    <aside className="controls" aria-label="Controls">
      <div className="atHand">{sections('At hand')}</div>
      <div className="groups">
        {sections('Start')}
        <div role="tablist" aria-label="Groups of controls">
          {foldedGroups.map((group) => (
            <button
              key={group}
              type="button"
              role="tab"
              aria-selected={group === open}
              onClick={() => setOpen(group)}
            >
              {group}
            </button>
          ))}
        </div>
        {foldedGroups.map((group) => (
          <div key={group} role="tabpanel" data-group={group} hidden={group !== open}>
            {sections(group)}
          </div>
        ))}
      </div>
    </aside>
  );
}
