/**
 * The paths of an object, on a field of 120 × 120. It stands in the middle, and a mark may cover its lower
 * right corner. `body` is white with a dark outline, `line` dark, `accent` a line in the accent colour, and
 * `fill` an area in it.
 */
export interface Shape {
  body?: string;
  line?: string;
  /** A second body, in front of the first. */
  front?: string;
  /** Dark lines on that second body. */
  face?: string;
  accent?: string;
  fill?: string;
}

const shapes = <Name extends string>(table: Record<Name, Shape>): Record<Name, Shape> => table;

export const shape = shapes({
  phone: {
    body: 'M46 22h28a6 6 0 0 1 6 6v64a6 6 0 0 1-6 6H46a6 6 0 0 1-6-6V28a6 6 0 0 1 6-6z',
    line: 'M56 30h8M55 86h10',
    accent: 'M50 46h20M50 57h20M50 68h10',
  },
  tradingPhone: {
    body: 'M46 22h28a6 6 0 0 1 6 6v64a6 6 0 0 1-6 6H46a6 6 0 0 1-6-6V28a6 6 0 0 1 6-6z',
    line: 'M56 30h8M50 48v26M60 42v24M70 50v26',
    fill: 'M47 54h6v12h-6zM57 47h6v12h-6zM67 58h6v12h-6z',
  },
  warning: {
    body: 'M55 32a6 6 0 0 1 10 0l31 50a6 6 0 0 1-5 9H29a6 6 0 0 1-5-9z',
    accent: 'M60 51v17M60 79v.1',
  },
  waves: {
    line: 'M26 52a49 49 0 0 1 68 0M37 64a33 33 0 0 1 46 0M48 76a17 17 0 0 1 24 0',
    accent: 'M60 87v.1',
  },
  handset: {
    body: 'M36 34h10l6 15-7 6c5 10 12 17 22 22l6-7 15 6v10a6 6 0 0 1-6 6C53 92 30 69 30 40a6 6 0 0 1 6-6z',
    accent: 'M64 42a16 16 0 0 1 16 16M64 30a28 28 0 0 1 28 28',
  },
  document: {
    body: 'M40 24h28l16 16v50a5 5 0 0 1-5 5H40a5 5 0 0 1-5-5V29a5 5 0 0 1 5-5zM68 24v16h16',
    line: 'M45 56h30M45 67h30M45 78h16',
    accent: 'M45 42h12',
  },
  player: {
    body: 'M30 32h60a6 6 0 0 1 6 6v44a6 6 0 0 1-6 6H30a6 6 0 0 1-6-6V38a6 6 0 0 1 6-6z',
    line: 'M34 78h52M48 75v6',
    fill: 'M52 42l20 12-20 12z',
  },
  magnifier: {
    body: 'M55 28a25 25 0 1 1 0 50 25 25 0 0 1 0-50z',
    line: 'M37 71L26 86',
    accent: 'M41 53a14 14 0 0 1 14-14',
  },
  wallet: {
    body: 'M36 42h48a6 6 0 0 1 6 6v36a6 6 0 0 1-6 6H36a8 8 0 0 1-8-8V42a8 8 0 0 1 8-8h42v8z',
    line: 'M36 42h42',
    front: 'M94 54H78a9 9 0 0 0 0 18h16z',
    accent: 'M79 63h.1',
  },
  coins: {
    body: 'M50 26a22 22 0 1 1 0 44 22 22 0 0 1 0-44z',
    front: 'M66 46a22 22 0 1 1 0 44 22 22 0 0 1 0-44z',
    accent: 'M66 57v22M71.5 62h-8a3 3 0 0 0 0 6h5a3 3 0 0 1 0 6h-8',
  },
  bank: {
    body: 'M60 26l34 18v6H26v-6zM30 82h60v8H30z',
    line: 'M38 56v20M52.5 56v20M67.5 56v20M82 56v20',
    accent: 'M60 39h.1',
  },
  envelope: {
    body: 'M36 38h48a6 6 0 0 1 6 6v36a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6V44a6 6 0 0 1 6-6z',
    line: 'M32 42l28 22 28-22',
    accent: 'M16 54h7M13 63h10M16 72h7',
  },
  identity: {
    body: 'M32 36h56a6 6 0 0 1 6 6v38a6 6 0 0 1-6 6H32a6 6 0 0 1-6-6V42a6 6 0 0 1 6-6zM46 46a7 7 0 1 1 0 14 7 7 0 0 1 0-14z',
    line: 'M35 75c1-7 5-10 11-10s10 3 11 10',
    accent: 'M67 50h17M67 60h17M67 70h9',
  },
  laptop: {
    body: 'M32 34h56a5 5 0 0 1 5 5v41H27V39a5 5 0 0 1 5-5zM18 80h84v2a6 6 0 0 1-6 6H24a6 6 0 0 1-6-6z',
    line: 'M36 45h10M36 54h7M36 63h7',
    accent: 'M53 69l9-10 7 6 14-18M75 46h9v9',
  },
  fallingChart: {
    body: 'M34 28h52a6 6 0 0 1 6 6v50a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6V34a6 6 0 0 1 6-6z',
    line: 'M38 80h44',
    accent: 'M38 42l13 11 9-6 17 20M78 56v12H66',
  },
  risingChart: {
    body: 'M34 28h52a6 6 0 0 1 6 6v50a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6V34a6 6 0 0 1 6-6z',
    line: 'M38 80h44',
    accent: 'M38 70l12-13 9 7 20-23M67 40h12v12',
  },
  calendar: {
    body: 'M34 34h52a6 6 0 0 1 6 6v46a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6V40a6 6 0 0 1 6-6z',
    line: 'M28 51h64M44 27v13M76 27v13',
    fill: 'M39 60h8v8h-8zM56 60h8v8h-8zM73 60h8v8h-8zM39 76h8v8h-8z',
  },
  trophy: {
    body: 'M42 28h36v22a18 18 0 0 1-36 0zM46 83h28v9H46z',
    line: 'M42 35H29c0 12 5 18 14 20M78 35h13c0 12-5 18-14 20M60 68v15',
    fill: 'M60 35l2.9 6 6.6 .9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1 1.2-6.5-4.8-4.6 6.6-.9z',
  },
  star: {
    body: 'M60 28L69.1 49.5L92.3 51.5L74.7 66.8L80 89.5L60 77.5L40 89.5L45.3 66.8L27.7 51.5L50.9 49.5z',
    accent: 'M33 27v10M28 32h10M92 74v8M88 78h8',
  },
  heart: {
    body: 'M60 90L33 63a17 17 0 0 1 24-24l3 3 3-3a17 17 0 0 1 24 24z',
    accent: 'M60 54v14M53 61h14',
  },
  gift: {
    body: 'M32 52h56v36a5 5 0 0 1-5 5H37a5 5 0 0 1-5-5zM29 40h62a3 3 0 0 1 3 3v9H26v-9a3 3 0 0 1 3-3z',
    accent: 'M60 40v53M60 40c-5-14-22-16-22-7 0 6 12 7 22 7M60 40c5-14 22-16 22-7 0 6-12 7-22 7',
  },
  bag: {
    body: 'M34 46h52l5 42a5 5 0 0 1-5 5H34a5 5 0 0 1-5-5z',
    line: 'M47 56V42a13 13 0 0 1 26 0v14',
    accent: 'M49 72c4 8 18 8 22 0',
  },
  bell: {
    body: 'M60 30a21 21 0 0 1 21 21v15l9 13H30l9-13V51a21 21 0 0 1 21-21z',
    line: 'M52 85a8.5 8.5 0 0 0 16 0M60 24v6',
    accent: 'M25 48c1-9 5-16 12-21M95 48c-1-9-5-16-12-21',
  },
  server: {
    body: 'M36 30h48a6 6 0 0 1 6 6v12a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6V36a6 6 0 0 1 6-6zM36 60h48a6 6 0 0 1 6 6v12a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6V66a6 6 0 0 1 6-6z',
    line: 'M60 42h18M60 72h18',
    accent: 'M41 42h.1M50 42h.1M41 72h.1M50 72h.1',
  },
  gauge: {
    body: 'M24 80a36 36 0 1 1 72 0z',
    line: 'M34 66l5 2M44 53l3 4M60 48v5M86 66l-5 2',
    accent: 'M60 78l15-21',
  },
  gear: {
    body: 'M54.5 34.6L55.6 27.3h8.8L65.5 34.6 74.1 38.2 80 33.8 86.2 40 81.8 45.9 85.4 54.5 92.7 55.6v8.8L85.4 65.5 81.8 74.1 86.2 80 80 86.2 74.1 81.8 65.5 85.4 64.4 92.7h-8.8L54.5 85.4 45.9 81.8 40 86.2 33.8 80 38.2 74.1 34.6 65.5 27.3 64.4v-8.8L34.6 54.5 38.2 45.9 33.8 40 40 33.8 45.9 38.2z',
    accent: 'M60 48a12 12 0 1 1 0 24 12 12 0 0 1 0-24z',
  },
  transfer: {
    body: 'M30 30h36a5 5 0 0 1 5 5v18a5 5 0 0 1-5 5H30a5 5 0 0 1-5-5V35a5 5 0 0 1 5-5zM54 64h36a5 5 0 0 1 5 5v18a5 5 0 0 1-5 5H54a5 5 0 0 1-5-5V69a5 5 0 0 1 5-5z',
    line: 'M33 40h14M57 74h14',
    accent: 'M79 40h9v14M82.5 49l5.5 5.5 5.5-5.5M46 80h-9V66M31.5 71.5l5.5-5.5 5.5 5.5',
  },
  bubble: {
    body: 'M34 32h52a8 8 0 0 1 8 8v30a8 8 0 0 1-8 8H60L45 92V78H34a8 8 0 0 1-8-8V40a8 8 0 0 1 8-8z',
    accent:
      'M44 49v12M38.8 52l10.400 6M49.200 52l-10.400 6M60 49v12M54.800 52l10.400 6M65.200 52l-10.400 6M76 49v12M70.800 52l10.400 6M81.200 52l-10.400 6',
  },
  shield: {
    body: 'M60 24l30 11v22c0 19-12 32-30 39-18-7-30-20-30-39V35z',
    accent: 'M43 60h.1M54.5 60h.1M66 60h.1M77 60h.1',
  },
  fingerprint: {
    line: 'M33 58a27 27 0 0 1 54 0v8M37 76c2-6 3-11 3-18a20 20 0 0 1 40 0c0 10-1 19-4 27M46 86c4-8 6-17 6-28a8 8 0 0 1 16 0c0 13-2 24-7 34',
    accent: 'M60 58c0 13-2 23-6 32',
  },
  face: {
    line: 'M28 44V34a6 6 0 0 1 6-6h10M76 28h10a6 6 0 0 1 6 6v10M92 76v10a6 6 0 0 1-6 6H76M44 92H34a6 6 0 0 1-6-6V76',
    accent: 'M49 50v5M71 50v5M61 50v13h-4M48 73c6 6 18 6 24 0',
  },
  sadFace: {
    body: 'M60 28a32 32 0 1 1 0 64 32 32 0 0 1 0-64z',
    line: 'M49 54v5M71 54v5M47 77c5-8 21-8 26 0',
    fill: 'M78 62c4 5 5 8 5 10a5 5 0 0 1-10 0c0-2 1-5 5-10z',
  },
  done: { body: 'M60 26a34 34 0 1 1 0 68 34 34 0 0 1 0-68z', accent: 'M45 61l11 11 20-23' },
  refused: { body: 'M60 26a34 34 0 1 1 0 68 34 34 0 0 1 0-68z', accent: 'M48 48l24 24M72 48L48 72' },
});

/** The mascot, a young bull, with the given face. */
export const mascot = (face: string, rest?: Shape): Shape => ({
  body: 'M42 44c-10-1-16-8-15-19 5 6 11 9 21 9zM78 44c10-1 16-8 15-19-5 6-11 9-21 9zM34 52l-12 3c2 7 7 10 13 9zM86 52l12 3c-2 7-7 10-13 9z',
  front: 'M60 32c17 0 27 11 27 28 0 20-10 33-27 33S33 80 33 60c0-17 10-28 27-28z',
  face,
  fill: 'M51 33c3-7 15-7 18 0-3 8-15 8-18 0z',
  ...rest,
});

/** The status badges: white lines centred on 0, 0. */
export const marks = {
  check: 'M-6 0l4.5 4.5L6-4',
  cross: 'M-4.5-4.5l9 9M4.5-4.5l-9 9',
  alert: 'M0-6.5v7.5M0 6.2v.1',
  clock: 'M0-7v7l4.5 3',
  lock: 'M-5.5-1h11v7h-11zM-3-1v-2.5a3 3 0 0 1 6 0V-1',
  download: 'M0-6.5v13M-5.5 1L0 6.5 5.5 1',
  plus: 'M0-6v12M-6 0h12',
  trophy: 'M-5.5-7h11v3.5a5.5 5.5 0 0 1-11 0zM0 2v5M-4.5 7.5h9',
  laptop: 'M-6-6h12v8h-12zM-8.5 6.5h17',
};
