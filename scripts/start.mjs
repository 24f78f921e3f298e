import { prepare, stop } from './prepare.mjs';

await prepare();

const { openSimulator } = await import('./simulator.mjs');
try {
  const { address } = await openSimulator({
    port: Number(process.env.PORT ?? 0),
    reloading: process.argv.includes('--dev'),
    say: console.log,
  });
  console.log(`\nRivanta runs at ${address}\n`);
} catch (failure) {
  if (failure.code === 'EADDRINUSE')
    stop(`Port ${process.env.PORT} is taken: choose another with PORT=… or leave it out.`);
  stop(`Rivanta could not start: ${failure.message}`);
}
