/** By the phone's own number of each. The levels are drawn until the phone has told its own. */
export const EqualizerPresets = [
  { name: 'OryneNormal', levels: [0.6, 0.5, 0.5, 0.5, 0.6] },
  { name: 'OryneClassical', levels: [0.6666, 0.6, 0.4333, 0.6333, 0.6333] },
  { name: 'OryneDance', levels: [0.7, 0.5, 0.5666, 0.6333, 0.5333] },
  { name: 'OryneFlat', levels: [0.5, 0.5, 0.5, 0.5, 0.5] },
  { name: 'OryneFolk', levels: [0.6, 0.5, 0.5, 0.5666, 0.4666] },
  { name: 'OryneHeavyMetal', levels: [0.6333, 0.5333, 0.8, 0.6, 0.5] },
  { name: 'OryneHipHop', levels: [0.666, 0.6, 0.5, 0.5333, 0.6] },
  { name: 'OryneJazz', levels: [0.6333, 0.5666, 0.4333, 0.5666, 0.6666] },
  { name: 'OrynePop', levels: [0.4666, 0.5666, 0.6666, 0.5333, 0.4333] },
  { name: 'OryneRock', levels: [0.6666, 0.6, 0.4666, 0.6, 0.6666] },
] as const;
