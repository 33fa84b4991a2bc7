/**
 * The one palette of the app. Screens take their colours from here by name. Names that share a colour stay
 * apart, each for its own role. For small grey texts on white or `lightGrey1` take `textGrey` or
 * `pendingTitle`: their contrast is at least 4.5:1.
 */
export const theme = {
  // Brand
  mainColor: '#4aa268',
  stepInsider: '#4aa268',
  greenDemo: '#00A562',
  green1: 'rgba(74, 162, 104, 0.1)',
  opacityGreen: 'rgba(74, 162, 104, 0.1)',
  transparentGreen: '#E8F6EF',
  greenDescription: '#2b774a',
  greenProgressBar: '#59C596',
  bgGreenShareButton: '#12FF01',
  cream: '#FFFCF5',

  // Buy and profit
  blue1: '#4e7db6',
  blue3: '#4E7DB6',
  blue2: 'rgba(78, 125, 182, 0.1)',
  blueLight: 'rgba(78, 125, 182, 0.05)',
  blue1Disabled: '#96ADCE',
  profitBg: '#E5EEFA',
  grayRGBA: 'rgba(78, 125, 182, 0.2)',
  tinjauanAccountBoard: '#E5EEFA',

  // Sell, loss and danger
  red1: '#e24e6f',
  rejected: '#E24E6F',
  red1Disabled: '#DD96A6',
  red2: 'rgba(226, 78, 111, 0.1)',
  opacityRed: 'rgba(226, 78, 111, 0.1)',
  errorBackgroundDark: 'rgba(226, 78, 111, 0.1)',
  redOpacity: 'rgba(226, 78, 111, 0.2)',
  redLight: 'rgba(226, 78, 111, 0.05)',
  lossBg: '#FCEDF1',
  slBg: '#fdeef1',
  bgEaLoss: 'rgba(226, 78, 111, 0.2)',
  isSaleBg: '#CA0000',

  // Statuses, notices and kinds of account
  yellowLive: '#FFE600',
  liveLabel: '#202832',
  suspended: '#687785',
  outStock: '#687785',
  depositNow: '#9B51E0',
  inComplete: '#FFB600',
  inCompleteDisabled: '#F4D175',
  incompleteLight: 'rgba(255, 182, 0, 0.1)',
  incompleteText: '#A87800',
  inProgress: '#61C1D7',
  inactive: '#E0E7EA',
  noRedeem: '#E8E9EC',
  proAccountHeaderColor: '#001D3A',
  alertGray: '#EFF4F6',
  softOrange: '#FFF4D9',
  bgDesclaimer: '#FFF8E6',
  VaBgAlert: '#FFF5F7',
  wdAlert2: '#EFF4F6',
  wdAlert3: '#FBF5E6',
  yellownShareButton: '#FDE805',

  // Texts
  black: '#000',
  white: '#fff',
  darkWhite: '#ffffff',
  dark1: '#25303c',
  semiBlackLabel: '#202832',
  dark2: '#45526c',
  greyText: '#45526c',
  textGrey: '#5c687c',
  SlTpText: '#5c687c',
  pendingTitle: '#677186',
  stepLine: '#677785',
  metagroup: '#8a92a2',
  grey1: '#9299A8',
  newsTime: '#ADB3C0',
  /** On `dark1`. */
  tabTextColor: '#becad6',
  greyArrow: 'rgba(0, 0, 0, 0.30)',
  txtAlertBlue: '#0A84FF',
  txtAlertRed: '#FF3B30',

  // Light backgrounds
  lightGrey1: '#f3f7f9',
  lightGrey: '#f3f7f9',
  disabledBg: '#FAFCFD',
  bgGray: '#ECEDF0',
  tagBg: '#ECEDF0',
  boxGrey: '#EFF4F6',
  investorPassword: '#EFF4F6',
  progressColor: '#E0E7EA',
  infoBg: '#F2FAFC',
  vaNumberBg: '#F2FAFC',
  bgRebate: '#F2FAFC',
  detailPesertaBg: '#F2FAFC',
  minusContainer: 'rgba(0, 0, 0, 0.03)',
  bgClose: '#adb3c033',
  topVolumeBg1: 'rgba(217, 235, 255, 1)',
  topVolumeBg2: 'rgba(232, 243, 255, 1)',
  topVolumeBg3: 'rgba(243, 249, 255, 1)',
  circleContainer1: '#B9D9FE',
  circleContainer2: '#CCE4FF',
  circleContainer3: '#E1EFFE',

  // Dark backgrounds and backdrops
  stepBg: '#25303c',
  darkChart: '#202832',
  nightSheet: '#1F2832',
  greyContainer: '#2C3846',
  unFilledProgressCircle: '#364556',
  bgIdUser: '#475769',
  bgAlertModal: 'rgba(37, 37, 37, 0.85)',
  bgBackDrop: 'rgba(0, 0, 0, 0.7)',
  /** Half black, in spite of its name. */
  transparent: 'rgba(0,0,0,0.5)',
  fullTransparent: 'rgba(0,0,0,0)',

  // Borders, lines, switches and shadows
  borderLine: '#EFF4F6',
  metagroupBorder: '#EAEBED',
  borderAccountBoxButton: '#dceaf0',
  borderCreateLiveColor: '#becad6',
  greyProgressBorder: '#becad6',
  borderMenuItem: '#8a92a2',
  toggleTrade: '#8a92a2',
  lineOuter: 'rgba(138, 146, 162, 0.2)',
  detailPesertaBorder: '#96D7EB',
  borderVaBg: '#96D7EB',
  /** On `bgAlertModal`. */
  borderColorAlert: 'rgba(255, 255, 255, 0.2)',
  topVolumeBorder1: 'rgba(105, 175, 253, 1)',
  topVolumeBorder2: 'rgba(176, 214, 255, 1)',
  topVolumeBorder3: 'rgba(211, 232, 254, 1)',
  shadowColor: '#337eaed3',
} as const;

export type ThemeColor = keyof typeof theme;

/** For what can't be a `Label`: text inputs, HTML, SVG text. Each weight and slant is a family of its own. */
export const fonts = {
  light: 'Gotham-Light',
  regular: 'Gotham-Book',
  medium: 'Gotham-Medium',
  bold: 'Gotham-Bold',
  italic: 'Gotham-BookItalic',
  boldItalic: 'Gotham-BoldItalic',
  serif: 'Merriweather-Regular',
} as const;

export const gradients = {
  green: ['#00d302', '#01a663'],
  /** The shimmer of the account number while it loads. */
  labeliDUser: ['#25303C', '#475769', '#3B4A5B'],
  position: { greenButton: { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } } },
} as const;
