import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getTimeDate, getTimeFromSql } from '@/pure/dates';
import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface DatedSignalProps {
  /** Begins with "YYYY-MM-DD HH:mm". */
  period: string;
  /** No line leads on to the next. */
  isLast: boolean;
  children: ReactNode;
}

/** A signal in a list, beside the time that it was given at. */
export const DatedSignal = ({ period, isLast, children }: DatedSignalProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.date}>
        <Label bold center>
          {getTimeFromSql(period)}
        </Label>
        <Label center size={9} color="textGrey">
          {getTimeDate(period)}
        </Label>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.signal}>{children}</View>
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', gap: wp(4) },
  date: { width: wp(64), alignItems: 'center' },
  line: { flex: 1, width: 1, marginTop: wp(6), backgroundColor: theme.greyProgressBorder },
  signal: { flex: 1, paddingBottom: wp(12) },
}));
