import { scenes } from '../scenes/Scene';

/** In place of the phone, when the page's address names a scene that there isn't. */
export function NoSuchScene({ name }: { name: string }) {
  return (
    <main className="noSuchScene">
      <p>There is no scene “{name}”. Begin with one of these:</p>
      <ul>
        {scenes.map((scene) => (
          <li key={scene.name}>
            <a href={`?scene=${encodeURIComponent(scene.name)}`}>{scene.name}</a>: {scene.title}
          </li>
        ))}
      </ul>
    </main>
  );
}
