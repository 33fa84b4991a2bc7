import { Circle, Path, Svg } from '@/platform/views/Svg';
import type { TabName } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { useSizes } from '@/ui/sizes';
import { theme } from '@/ui/theme';

/** A shape, filled while the tab is selected, and the lines on it. */
const DRAWINGS: Record<TabName, { shape: string; lines?: string }> = {
  Home: { shape: 'M4 10 12 4l8 6v10H4z', lines: 'M12 20v-5' },
  Market: { shape: 'M3 10h4v7H3zM5 10V7M5 20v-3M10 7h4v7h-4zM12 7V4M12 17v-3M17 9h4v8h-4zM19 9V5M19 20v-3' },
  Trade: { shape: 'M12 2a10 10 0 0 1 0 20 10 10 0 0 1 0-20z', lines: 'M9 17V7l-3 3M15 7v10l3-3' },
  Order: { shape: 'M5 3h14v18l-3.5-2-3.5 2-3.5-2L5 21z', lines: 'M9 8h6M9 12h6' },
  More: { shape: 'M4 4h6v6H4zM4 14h6v6H4zM14 14h6v6h-6z' },
};

export const TabIcon = ({ tab, focused }: { tab: TabName; focused: boolean }) => {
  const { wp } = useSizes();
  const allowsMessages = useAppSelector(({ generalReducer }) => generalReducer.notifPermissionAllowed);
  const { shape, lines } = DRAWINGS[tab];
  const isFilled = focused || tab === 'Trade';
  const colour = isFilled ? theme.mainColor : theme.dark2;
  const pen = { strokeWidth: 1.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg viewBox="0 0 24 24" width={wp(20)} height={wp(20)}>
      <Path d={shape} {...pen} stroke={colour} fill={isFilled ? colour : 'none'} />
      <Path d={lines} {...pen} stroke={isFilled ? theme.white : colour} fill="none" />
      {tab === 'More' &&
        (allowsMessages ? (
          <Path d="M14 4h6v6h-6z" {...pen} stroke={colour} fill={isFilled ? colour : 'none'} />
        ) : (
          <Circle cx={17} cy={7} r={3.6} fill={theme.red1} />
        ))}
    </Svg>
  );
};
