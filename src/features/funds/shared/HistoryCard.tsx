import type { ReactNode } from 'react';
import { View } from 'react-native';
import { timeText } from '@/pure/dates';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';

interface Cell {
  label: string;
  value?: string | number | null;
  /** Shown in green. */
  isAmount?: boolean;
  testID?: string;
}

interface HistoryCardProps {
  /** When the request was made. */
  date?: string | null;
  /** At the right end of the date's line. */
  link?: ReactNode;
  /** One or two cells in each. */
  rows: Cell[][];
  status: { label: string; color: ThemeColor; testID?: string };
  /** Under a line at the bottom. */
  footer?: ReactNode;
}

/** One request in a history of deposits, withdrawals, overbooks or bank accounts. */
export const HistoryCard = ({ date, link, rows, status, footer }: HistoryCardProps) => {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <Label bold size={11} tight>
          {timeText(date)}
        </Label>
        {link}
      </View>
      <View style={styles.body}>
        {rows.map((cells, row) => (
          <View key={row} style={styles.row}>
            {cells.map(({ label, value, isAmount, testID }) => (
              <View key={label} style={styles.cell}>
                <Label size={11} color="textGrey">
                  {label}
                </Label>
                <Label bold color={isAmount ? 'mainColor' : 'dark2'} tight testID={testID}>
                  {value || '-'}
                </Label>
              </View>
            ))}
          </View>
        ))}
        <View style={styles.status}>
          <Label size={11} color="textGrey">
            Status
          </Label>
          <View testID={status.testID}>
            <Pill {...status} />
          </View>
        </View>
      </View>
      {!!footer && <View style={styles.footer}>{footer}</View>}
    </Card>
  );
};

/** Four cards while a history loads. */
export const HistorySkeleton = ({ rows = 3 }: { rows?: number }) => {
  const styles = useStyles();
  const cell = (
    <View style={styles.cell}>
      <LoadingPlaceholder loopingCounts={2} style={styles.bar} styleLoop={[styles.shortBar]} />
    </View>
  );
  return (
    <LoadingPlaceholderContainer>
      {[0, 1, 2, 3].map((card) => (
        <Card key={card} style={styles.card}>
          <View style={styles.header}>
            <LoadingPlaceholder style={styles.date} />
          </View>
          <View style={styles.body}>
            {Array.from({ length: rows }, (_, row) => (
              <View key={row} style={styles.row}>
                {cell}
                {row < rows - 1 && cell}
              </View>
            ))}
          </View>
        </Card>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(14) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: wp(40),
    paddingHorizontal: wp(16),
    borderBottomWidth: 1,
    borderColor: theme.borderLine,
  },
  body: { gap: wp(10), paddingVertical: wp(12), paddingHorizontal: wp(16) },
  row: { flexDirection: 'row', gap: wp(12) },
  cell: { flex: 1 },
  status: { alignItems: 'flex-start', gap: wp(4) },
  footer: {
    paddingVertical: wp(12),
    paddingHorizontal: wp(16),
    borderTopWidth: 1,
    borderColor: theme.borderLine,
  },
  date: { alignSelf: 'center', height: wp(14), marginTop: 0 },
  bar: { width: wp(110), height: wp(12) },
  shortBar: { width: wp(60) },
}));
