import { useAppSelector } from '@/store';
import { chartThemeSelector } from './saved/preferences';

export const SELL_COLOR = '#E24E6F';
export const BUY_COLOR = '#2E79D5';

export const sideColor = (side: 'buy' | 'sell') => (side === 'buy' ? BUY_COLOR : SELL_COLOR);

const NIGHT = {
  isDark: true,
  background: '#1F2832',
  card: '#25303C',
  line: 'rgba(138, 146, 162, 0.2)',
  title: '#FFF',
  text: '#D6D6D6',
  label: '#BECAD6',
  muted: '#9AA6BE',
  tool: '#9AA6BE',
  profit: '#62A3F0',
  loss: '#F0718D',
};

const LIGHT: typeof NIGHT = {
  isDark: false,
  background: '#FFF',
  card: '#F5F6F8',
  line: '#E0E7EA',
  title: '#202832',
  text: '#202832',
  label: '#45526C',
  muted: '#677186',
  tool: '#00A562',
  profit: BUY_COLOR,
  loss: SELL_COLOR,
};

export type Tone = Exclude<keyof typeof NIGHT, 'isDark'>;

/** The colours of the chart and of everything that lies over it, by the account's chart theme. */
export const usePalette = () => (useAppSelector(chartThemeSelector) === 1 ? LIGHT : NIGHT);
