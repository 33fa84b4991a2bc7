import { Circle, G, Path, Svg } from '@/platform/views/Svg';
import { theme } from '@/ui/theme';

const lines = { fill: 'none', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** An oil barrel, a dollar, a euro and silver bars, as wide as the card. */
export const ProfitCardArt = ({ width }: { width: number }) => (
  <Svg aria-hidden viewBox="0 0 360 130" width={width} height={(width * 130) / 360}>
    <G {...lines} stroke={theme.dark1}>
      <Path fill={theme.white} d="M34 40v72c0 12 68 12 68 0V40" />
      <Path fill={theme.profitBg} d="M34 40c0-12 68-12 68 0s-68 12-68 0z" />
      <Path d="M34 58c0 12 68 12 68 0M34 98c0 12 68 12 68 0M80 39h6" />
      <Path fill={theme.dark1} d="M68 75c5 7 7 10 7 14a7 7 0 0 1-14 0c0-4 2-7 7-14z" />

      <Circle cx={152} cy={78} r={26} fill={theme.softOrange} />
      <Path stroke={theme.incompleteText} d="M152 63v30M160 70h-11a4 4 0 0 0 0 8h6a4 4 0 0 1 0 8h-11" />
      <Circle cx={208} cy={42} r={22} fill={theme.white} />
      <Path stroke={theme.blue1} d="M216 33a11 11 0 1 0 0 18M195 39h15M195 45h13" />

      <Path fill={theme.progressColor} d="M234 118l7-22h32l7 22zM284 118l7-22h32l7 22z" />
      <Path fill={theme.white} d="M259 92l7-22h32l7 22z" />
      <Path stroke={theme.white} d="M318 48v14M311 55h14M122 24v10M117 29h10M198 98v10M193 103h10" />
    </G>
  </Svg>
);
