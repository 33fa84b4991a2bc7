/** The one palette of the app. Screens take their colours from here by name. */
export const theme = {
  mainColor: '#4aa268',
  greenDemo: '#00A562',
  yellowLive: '#FFE600',
  liveLabel: '#202832',
  blue1: '#4e7db6',
  red1: '#e24e6f',
  dark1: '#25303c',
  dark2: '#45526c',
  grey1: '#9299A8',
  white: '#fff',
  black: '#000',
  lightGrey1: '#f3f7f9',
} as const;

export const gradients = {
  green: ['#00d302', '#01a663'],
  pink: ['#ff6a8b', '#e24e6f'],
  /** The shimmer of the account number while it loads. */
  labeliDUser: ['#25303C', '#475769', '#3B4A5B'],
  position: { greenButton: { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } } },
} as const;
