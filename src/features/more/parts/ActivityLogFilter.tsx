import { useState } from 'react';
import { View } from 'react-native';
import { DAY, dayjs } from '@/pure/dates';
import { getActivityLogs } from './activityExport';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Datepicker } from '@/ui/fields/Datepicker';
import { Label } from '@/ui/Label';
import { Dialog } from '@/ui/sheets/Dialog';
import { createUseStyles } from '@/ui/styles';

const LOG_YEARS = 5;

/** Asks for a day, at first today, and exports its activity log. The dialog is open while it is mounted. */
export const ActivityLogFilter = ({ onDismiss }: { onDismiss: () => void }) => {
  const styles = useStyles();
  const [now] = useState(() => new Date());
  const [day, setDay] = useState(dayjs(now).format(DAY));
  // The export shows its own errors.
  const download = () => void getActivityLogs(day).then(onDismiss, () => {});
  return (
    <Dialog visible name="Log Aktivitas" onClose={onDismiss} style={styles.dialog}>
      <View style={styles.header}>
        <Label role="heading" bold size={14} color="dark1">
          Log Aktivitas
        </Label>
        <IconButton icon="x" name="Tutup" onPress={onDismiss} />
      </View>
      <Datepicker
        label="Tanggal"
        date={day}
        displayFormat={DAY}
        // The date sheet ignores one limit without the other.
        minimumDate={dayjs(now).subtract(LOG_YEARS, 'year').toDate()}
        maximumDate={now}
        onDateChange={setDay}
      />
      <Button label="Download" onPress={download} rootStyle={styles.button} />
    </Dialog>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  dialog: { width: wp(274), paddingTop: wp(16), paddingHorizontal: wp(20) },
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: { marginTop: wp(24) },
}));
