import { useState } from 'react';
import { View } from 'react-native';
import type { ImpactLevel } from '@/model/signals';
import { dayjs } from '@/pure/dates';
import { openDatepicker } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { FieldError } from '@/ui/fields/FieldError';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { MoveGuard, TapGuard } from '@/ui/TapGuard';
import { theme } from '@/ui/theme';
import {
  CUSTOM,
  dateFilter,
  dayLabel,
  type DayRange,
  impactName,
  isAll,
  isReversed,
  LEVELS,
  toDay,
  toggleLevel,
} from './filters';

/** A sheet is mounted for each opening, and starts from the current choice. */
interface SheetProps<Choice> {
  current: Choice;
  onApply: (choice: Choice) => void;
  onClose: () => void;
}

export const ImpactSheet = ({ current, onApply, onClose }: SheetProps<ImpactLevel[]>) => {
  const [levels, setLevels] = useState(current);
  return (
    <Sheet
      visible
      title="Atur Filter Impact"
      onClose={onClose}
      bar={<Apply isValid={levels.length > 0} onPress={() => onApply(levels)} />}
    >
      <Option
        role="checkbox"
        label="Semua"
        isOn={isAll(levels)}
        isFirst
        onPress={() => setLevels(isAll(levels) ? [] : LEVELS)}
      />
      {LEVELS.map((level) => (
        <Option
          key={level}
          role="checkbox"
          label={impactName(level)}
          isOn={levels.includes(level)}
          onPress={() => setLevels(toggleLevel(levels, level))}
        />
      ))}
    </Sheet>
  );
};

interface PeriodSheetProps extends SheetProps<number> {
  /** Picked days are kept at once, applied or not. */
  custom: DayRange;
  setCustom: (range: DayRange) => void;
}

export const PeriodSheet = ({ current, custom, setCustom, onApply, onClose }: PeriodSheetProps) => {
  const styles = useStyles();
  const [chosen, setChosen] = useState(current);
  const isWrong = chosen === CUSTOM && isReversed(custom);
  const pick = (end: keyof DayRange) =>
    openDatepicker({
      mode: 'date',
      textColor: 'black',
      intervalMinutes: false,
      date: dayjs(custom[end]).toDate(),
      minimumDate: (end === 'from' ? dayjs().subtract(1, 'year') : dayjs(custom.from)).toDate(),
      maximumDate: dayjs().add(1, 'year').toDate(),
      stateCallback: (date) => {
        const range = { ...custom, [end]: toDay(date) };
        setCustom(end === 'to' && isReversed(range) ? { ...range, to: range.from } : range);
      },
    });

  const bar = (
    <>
      {chosen === CUSTOM && (
        <View style={styles.custom}>
          <View style={styles.days}>
            <DayBox title="Awal" day={custom.from} onPress={() => pick('from')} />
            <DayBox title="Akhir" day={custom.to} isWrong={isWrong} onPress={() => pick('to')} />
          </View>
          <FieldError error={isWrong ? 'Tanggal awal harus lebih dahulu dari tanggal akhir' : ''} />
          <TapGuard />
        </View>
      )}
      <Apply isValid={!isWrong} onPress={() => onApply(chosen)} />
    </>
  );
  return (
    <Sheet visible title="Atur Tanggal" onClose={onClose} bar={bar}>
      {dateFilter.map(({ label }, id) => (
        <Option
          key={label}
          role="radio"
          label={label}
          isOn={id === chosen}
          isFirst={id === 0}
          onPress={() => setChosen(id)}
        />
      ))}
      {/* The date fields that appear below move the options up. */}
      <MoveGuard value={chosen === CUSTOM} />
    </Sheet>
  );
};

interface OptionProps {
  role: 'radio' | 'checkbox';
  label: string;
  isOn: boolean;
  isFirst?: boolean;
  onPress: () => void;
}

const Option = ({ role, label, isOn, isFirst, onPress }: OptionProps) => {
  const styles = useStyles();
  const isRadio = role === 'radio';
  return (
    <Pressable
      role={role}
      testID={label}
      aria-label={label}
      aria-checked={isOn}
      onPress={onPress}
      style={[styles.option, !isFirst && styles.line]}
    >
      <Label medium color={isRadio && isOn ? 'mainColor' : 'dark2'}>
        {label}
      </Label>
      <View style={[styles.mark, isRadio && styles.round, isOn && styles.on]}>
        {isOn &&
          (isRadio ? <View style={styles.dot} /> : <Icon name="check" size={14} color={theme.white} />)}
      </View>
    </Pressable>
  );
};

interface DayBoxProps {
  title: string;
  day: string;
  isWrong?: boolean;
  onPress: () => void;
}

const DayBox = ({ title, day, isWrong, onPress }: DayBoxProps) => {
  const styles = useStyles();
  return (
    <Pressable role="button" aria-label={`${title}: ${dayLabel(day)}`} onPress={onPress} style={styles.day}>
      <Label size={10} color={isWrong ? 'rejected' : 'textGrey'}>
        {title}
      </Label>
      <View style={[styles.box, isWrong && styles.wrong]}>
        <Icon name="calendar-days" size={16} />
        <Label medium>{dayLabel(day)}</Label>
      </View>
    </Pressable>
  );
};

const Apply = ({ isValid, onPress }: { isValid: boolean; onPress: () => void }) => (
  <SubmitButton testID="btn_filter" label="Terapkan" isReady={isValid} onPress={onPress} />
);

const useStyles = createUseStyles(({ wp }) => ({
  option: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: wp(44) },
  line: { borderTopWidth: 1, borderTopColor: theme.borderLine },
  mark: {
    width: wp(20),
    height: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: wp(4),
    borderColor: theme.borderCreateLiveColor,
  },
  round: { borderRadius: wp(10) },
  on: { borderColor: theme.mainColor, backgroundColor: theme.mainColor },
  dot: { width: wp(8), height: wp(8), borderRadius: wp(4), backgroundColor: theme.white },
  custom: { marginTop: -wp(16), marginBottom: wp(16) },
  days: { flexDirection: 'row', gap: wp(12) },
  day: { flex: 1, gap: wp(4) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(40),
    paddingHorizontal: wp(10),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.borderCreateLiveColor,
  },
  wrong: { borderColor: theme.rejected },
}));
