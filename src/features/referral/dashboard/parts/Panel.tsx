import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';

interface PanelProps {
  title?: string;
  subtitle?: string;
  /** At the right end of the title's line. */
  aside?: ReactNode;
  children?: ReactNode;
}

/** The card of every page of the dashboard. */
export const Panel = ({ title, subtitle, aside, children }: PanelProps) => {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      {(!!title || !!aside) && (
        <View style={[styles.header, !!children && styles.divided]}>
          <View style={styles.column}>
            <Label role="heading" bold size={13} color="dark1">
              {title}
            </Label>
            {!!subtitle && (
              <Label size={11} color="textGrey">
                {subtitle}
              </Label>
            )}
          </View>
          {aside}
        </View>
      )}
      {children}
    </Card>
  );
};

/** Equal columns, side by side. */
export const Columns = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().row}>{children}</View>
);

interface ColumnProps {
  label: string;
  /** Shown as "-" when missing. */
  value?: string | number | null;
  color?: ThemeColor;
  /** In place of a value. */
  children?: ReactNode;
}

/** A label above its value. */
export const Column = ({ label, value, color = 'dark1', children }: ColumnProps) => (
  <View style={useStyles().column}>
    <Label size={10} color="textGrey">
      {label}
    </Label>
    {children ?? (
      <Label medium tabular color={color}>
        {String(value ?? '') || '-'}
      </Label>
    )}
  </View>
);

/** A card with one figure at its right end. */
export const Total = ({ label, children }: { label: string; children: ReactNode }) => (
  <Panel
    title={label}
    aside={
      typeof children === 'string' ? (
        <Label bold tabular size={14} color="greenDescription">
          {children}
        </Label>
      ) : (
        children
      )
    }
  />
);

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(10), marginTop: wp(12), padding: wp(14) },
  header: { flexDirection: 'row', alignItems: 'center', gap: wp(12) },
  divided: { paddingBottom: wp(10), borderBottomWidth: 1, borderBottomColor: theme.borderLine },
  row: { flexDirection: 'row', gap: wp(10) },
  column: { flex: 1, minWidth: 0, gap: wp(2) },
}));
