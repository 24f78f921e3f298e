// An old Node has to get as far as this check, so the rest is loaded after it, and not awaited at the top.
import './needsNode.mjs';

async function start() {
  const { prepare, stop } = await import('./prepare.mjs');
  const port = Number(process.env.PORT || 0);
  if (!Number.isInteger(port) || port < 0 || port > 65535)
    stop(`PORT=${process.env.PORT} is no port: give a number up to 65535, or leave it out.`);

  await prepare();
  try {
    const { openSimulator } = await import('./simulator.mjs');
    const reloading = process.argv.includes('--dev');
    const { address } = await openSimulator({ port, reloading, say: console.log });
    console.log(`\nRivanta runs at ${address}\n`);
  } catch (failure) {
    if (failure.code === 'EADDRINUSE')
      stop(`Port ${port} is taken: choose another with PORT=… or leave it out.`);
    stop(`Rivanta could not start: ${failure.message}`);
  }
}

start();
