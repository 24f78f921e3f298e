// Writes static/sounds/alarm.wav, with which the phone rings when it is looked for: `node scripts/sounds/alarm.mjs`.
import { Buffer } from 'node:buffer';
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const RATE = 22_050;
const SECONDS = 2;

/** Two rising calls of a marimba, then a rest; notes in Hz, by the second at which they begin. */
const notes = [0, 0.62].flatMap((start) =>
  [784, 988, 1175, 1568].map((pitch, step) => ({ pitch, start: start + 0.12 * step })),
);

const strike = (pitch, since) => {
  const wave = (multiple, loudness, fade) =>
    loudness * Math.sin(2 * Math.PI * pitch * multiple * since) * Math.exp(-fade * since);
  const attack = Math.min(1, since / 0.004);
  return attack * (wave(1, 0.5, 7) + wave(2, 0.12, 11) + wave(4, 0.16, 26));
};

const samples = Int16Array.from({ length: RATE * SECONDS }, (_, position) => {
  const time = position / RATE;
  // Each note rings on past the end into the beginning, so that the loop has no seam.
  const level = notes.reduce(
    (sum, { pitch, start }) => sum + strike(pitch, (time - start + SECONDS) % SECONDS),
    0,
  );
  return Math.round(32_767 * Math.tanh(level));
});

const header = Buffer.alloc(44);
header.write('RIFF', 0);
header.writeUInt32LE(36 + samples.byteLength, 4);
header.write('WAVEfmt ', 8);
header.writeUInt32LE(16, 16);
header.writeUInt16LE(1, 20);
header.writeUInt16LE(1, 22);
header.writeUInt32LE(RATE, 24);
header.writeUInt32LE(RATE * 2, 28);
header.writeUInt16LE(2, 32);
header.writeUInt16LE(16, 34);
header.write('data', 36);
header.writeUInt32LE(samples.byteLength, 40);

const folder = fileURLToPath(new URL('../../static/sounds/', import.meta.url));
mkdirSync(folder, { recursive: true });
writeFileSync(`${folder}alarm.wav`, Buffer.concat([header, Buffer.from(samples.buffer)]));
