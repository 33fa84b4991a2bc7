import { useState } from 'react';
import { View } from 'react-native';
import type { ApplicationIds } from '@/model/registration';
import { DAY, dayjs } from '@/pure/dates';
import { serverText } from '@/pure/replies';
import { eKycCallmeLater, getEkycCallme } from '@/services/api/documents';
import { useLoad, useSubmit } from '@/services/hooks';
import { alertError, openTimepicker, showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { Datepicker } from '@/ui/fields/Datepicker';
import { PressField } from '@/ui/fields/PressField';
import { TopVolumeLoading } from '@/ui/states/LoadingPlaceholder';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PER_CLIENT } from '../form/loadStep';
import { ResultView } from '../parts/ResultView';
import { TimePickerBottomSheet } from './TimePickerBottomSheet';

export interface Appointment {
  /** "YYYY-MM-DD". */
  date: string;
  /** "HH:mm", Jakarta time. */
  time: string;
}

interface CallScheduleFormProps {
  dataAccount: ApplicationIds;
  lastDay?: string;
  /** Called on every press of the button, for analytics. */
  onPress: () => void;
  onBooked: (appointment: Appointment) => void;
}

const HOUR_UNAVAILABLE = 'Jam yang Anda pilih tidak tersedia, silakan pilih jam lainnya.';

/** Books the call for one of the hours that are still free. */
export const CallScheduleForm = ({ dataAccount, lastDay, onPress, onBooked }: CallScheduleFormProps) => {
  const styles = useStyles();
  const [appointment, setAppointment] = useState(() => ({ date: dayjs().format(DAY), time: '' }));
  const { date, time } = appointment;

  const { data, state, reload } = useLoad(getEkycCallme, { schedule_date: date }, PER_CLIENT);
  const hours = Object.entries(data ?? {})
    .filter(([, hour]) => !hour?.is_hidden_time)
    .map(([value]) => ({ value, label: value.replace(':', '   ') }));
  const chooseHour = () => {
    if (state === 'failed') return reload();
    if (!hours.length) return showToast(HOUR_UNAVAILABLE, 'error');
    openTimepicker({
      timeData: time,
      timeUpdater: (chosen) => setAppointment({ date, time: chosen }),
      dataTimes: hours,
    });
  };

  const { process_id, live_id } = dataAccount;
  const [book, isSubmitting] = useSubmit(() => eKycCallmeLater({ process_id, live_id, date, time }), {
    successText: 'Berhasil Melakukan Verifikasi Jadwal',
    onDone: () => onBooked(appointment),
    onError: (failure) => {
      const text = serverText(failure);
      if (text === HOUR_UNAVAILABLE) showToast(text, 'error');
      else alertError(text || undefined);
    },
  });

  return (
    <ResultView
      picture="callToSchedule"
      title={'Atur jadwal verifikasi\nvia telepon'}
      text="Saya bersedia menerima telepon pada:"
    >
      <View style={styles.fields}>
        <Datepicker
          label="Hari"
          placeholder="Pilih Hari & Tanggal"
          testID="inp_select_date"
          displayFormat="dddd, DD MMM. YYYY"
          date={date}
          minimumDate={dayjs().startOf('day').toDate()}
          // The date sheet ignores a minimum without a maximum.
          maximumDate={dayjs(lastDay ?? dayjs().add(1, 'month'))
            .endOf('day')
            .toDate()}
          onDateChange={(chosen) => chosen !== date && setAppointment({ date: chosen, time: '' })}
        />
        {state === 'loading' ? (
          <TopVolumeLoading />
        ) : (
          <PressField
            label="Jam"
            placeholder="Pilih Jam (WIB)"
            testID="inp_select_hour"
            icon="clock"
            text={time && `${time}  WIB`}
            disabled={!hours.length}
            onPress={chooseHour}
          />
        )}
        {state === 'failed' && <NotLoaded onRetry={reload} />}
      </View>
      <Button
        label="Jadwalkan Verifikasi"
        testID="btn_schedule"
        isSubmitting={isSubmitting}
        onPress={() => {
          onPress();
          void book();
        }}
      />
      <TimePickerBottomSheet />
    </ResultView>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  fields: {
    alignSelf: 'stretch',
    paddingHorizontal: wp(14),
    paddingBottom: wp(18),
    borderRadius: wp(10),
    backgroundColor: theme.lightGrey1,
  },
}));
