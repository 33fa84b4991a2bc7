import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getTimeDate, getTimeFromSql } from '@/pure/dates';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { theme, type ThemeColor } from '../theme';

interface DatedRowProps {
  /** Begins with "YYYY-MM-DD HH:mm". */
  period: string;
  /** Draws no line to a next row. */
  isLast?: boolean;
  /** In place of the date. */
  day?: string;
  lineColor?: ThemeColor;
  children: ReactNode;
}

/** A row of a timeline: a signal or an article beside its time. */
export const DatedRow = ({
  period,
  isLast,
  day,
  lineColor = 'greyProgressBorder',
  children,
}: DatedRowProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.date}>
        <Label bold center>
          {getTimeFromSql(period)}
        </Label>
        <Label center size={9} color="textGrey">
          {day ?? getTimeDate(period)}
        </Label>
        {!isLast && <View style={[styles.line, { backgroundColor: theme[lineColor] }]} />}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', gap: wp(4) },
  date: { width: wp(64), alignItems: 'center' },
  line: { flex: 1, width: 1, marginTop: wp(6) },
  content: { flex: 1, paddingBottom: wp(12) },
}));
