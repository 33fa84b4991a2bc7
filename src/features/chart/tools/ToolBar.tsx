import { View } from 'react-native';
import { useAppSelector } from '@/store';
import { Icon, type IconName } from '@/ui/Icon';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { ChartLabel } from '../ChartLabel';
import type { ChartSession } from '../chartSession';
import { usePalette } from '../palette';
import { chartTypeSelector, timeFrameSelector } from '../saved/preferences';
import { useSelected } from '../state';
import { chartTypeOf, type MenuKey, timeFrameOf } from './menus';

export const TOOL_BAR_HEIGHT = 48;

export interface ToolsProps {
  session: ChartSession;
  onOpenMenu: (menu: MenuKey) => void;
}

export const ToolBar = ({ session, onOpenMenu }: ToolsProps) => {
  const styles = useStyles();
  const { line } = usePalette();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.chartToolBar);
  const disabled = useSelected(session.state, ({ page }) => page !== 'ready');
  const isRestored = useSelected(session.state, ({ shapes }) => shapes === 'restored');
  const { label } = timeFrameOf(useAppSelector(timeFrameSelector));
  const { glyph } = chartTypeOf(useAppSelector(chartTypeSelector));
  const menu = (key: MenuKey) => ({ disabled, onPress: () => onOpenMenu(key) });
  const shapeMenu = (key: MenuKey) => ({ ...menu(key), disabled: disabled || !isRestored });
  return (
    <View {...layoutElement} role="toolbar" style={[styles.bar, { borderTopColor: line }]}>
      <Tool name={`Jangka Waktu ${label}`} label={label} {...menu('changeInterval')} />
      <Tool label="Tipe Grafik" icon={glyph} {...menu('bartype')} />
      <Tool label="Indikator" icon="square-function" {...shapeMenu('indicators')} />
      <Tool name="Drawing" icon="pencil-ruler" {...shapeMenu('drawing')} />
      <Tool
        name="Pengaturan Grafik"
        icon="settings"
        disabled={disabled}
        onPress={() => session.post({ event: 'action_execute', payload: 'chartProperties' })}
      />
    </View>
  );
};

interface ToolProps {
  name?: string;
  label?: string;
  icon?: IconName;
  disabled: boolean;
  onPress: () => void;
}

const Tool = ({ label, name = label, icon, disabled, onPress }: ToolProps) => {
  const styles = useStyles();
  const { tool } = usePalette();
  return (
    <Pressable
      role="button"
      aria-label={name}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.tool, (pressed || disabled) && styles.faded]}
    >
      {icon && <Icon name={icon} size={18} color={tool} />}
      {!!label && (
        <ChartLabel medium bold={!icon} tone="tool" style={icon ? styles.label : styles.timeFrame}>
          {label}
        </ChartLabel>
      )}
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  bar: { flexDirection: 'row', height: nz(TOOL_BAR_HEIGHT), paddingHorizontal: wp(4), borderTopWidth: 1 },
  tool: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    minWidth: wp(44),
  },
  // Scaled by the width, which the five tools fill.
  label: { fontSize: wp(11) },
  timeFrame: { fontSize: wp(13) },
  faded: { opacity: 0.45 },
}));
