import { Circle, G, Path, Svg } from '@/platform/views/Svg';
import { theme } from '../theme';
import { illustrations } from './drawings';
import { marks } from './shapes';

const accents = {
  green: { colour: theme.mainColor, ground: theme.transparentGreen },
  blue: { colour: theme.blue1, ground: theme.profitBg },
  red: { colour: theme.red1, ground: theme.lossBg },
  yellow: { colour: theme.inComplete, ground: theme.softOrange },
};

const lines = { fill: 'none', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const Drawing = ({ name }: { name: keyof typeof illustrations }) => {
  const { shape, accent, mark } = illustrations[name];
  const { colour, ground } = accents[accent];
  return (
    <Svg viewBox="0 0 120 120" width="100%" height="100%">
      <Circle cx={60} cy={60} r={54} fill={ground} />
      <G {...lines} stroke={theme.dark2}>
        <Path d={shape.body} fill={theme.white} />
        <Path d={shape.line} />
        <Path d={shape.front} fill={theme.white} />
        <Path d={shape.face} />
        <Path d={shape.accent} stroke={colour} strokeWidth={4} />
      </G>
      <Path d={shape.fill} fill={colour} />
      {mark && (
        <G {...lines} transform="translate(88 88)" stroke={theme.white}>
          <Circle r={15} fill={colour} />
          <Path d={marks[mark]} />
        </G>
      )}
    </Svg>
  );
};

export default Drawing;
