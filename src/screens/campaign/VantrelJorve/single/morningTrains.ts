/** Trains to Umeda between seven and nine. The graph is drawn from these too: `npm run pictures -- tsukin`. */
export const MORNING_TRAINS = [
  { line: 'シルナ線', color: '#2A4C8E', count: 38 },
  { line: '宝塚線', color: '#B6861A', count: 36 },
  { line: '京都線', color: '#489735', count: 34 },
];

export const TRAIN_COUNT = MORNING_TRAINS.reduce((sum, { count }) => sum + count, 0);
