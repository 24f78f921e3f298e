/** Each worker opens the built simulator: it has to be there before the first does. */
export default async function buildOnce(): Promise<void> {
  const { buildWhenChanged } = (await import('../scripts/simulator.mjs')) as {
    buildWhenChanged: () => Promise<void>;
  };
  await buildWhenChanged();
}
