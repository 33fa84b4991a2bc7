import { View } from 'react-native';
import { dayjs } from '@/pure/dates';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

interface ConsentProps {
  /** What the client declares by ticking. */
  statement: string;
  /** For a statement of a few words: the date stands beside it. */
  isShort?: boolean;
  isAgreed: boolean;
  /** A press on the box or on its texts. */
  onToggle: () => void;
}

interface AgreementBarProps extends ConsentProps {
  isSubmitting: boolean;
  onSubmit: () => void;
}

/** Under an agreement: the consent, and the button that sends it. */
export const AgreementBar = ({ isSubmitting, onSubmit, ...consent }: AgreementBarProps) => (
  <View style={useStyles().bar}>
    <AgreementConsent {...consent} />
    <SubmitButton
      testID="btn_next"
      label="Kirim"
      isReady={consent.isAgreed}
      isSubmitting={isSubmitting}
      onPress={onSubmit}
    />
  </View>
);

/** A statement to tick, with today's date. */
export const AgreementConsent = ({ statement, isShort, isAgreed, onToggle }: ConsentProps) => {
  const styles = useStyles();
  // Screen readers and the keyboard reach the box itself; its texts only widen the touch area.
  const touchArea = { onPress: () => onToggle(), accessible: false, tabIndex: -1 } as const;
  return (
    <View style={isShort ? styles.row : styles.column}>
      <Checkbox
        name={statement}
        value={isAgreed}
        onCheckChange={onToggle}
        rootStyle={isShort && styles.rest}
        renderLabel={() => (
          <Pressable {...touchArea} style={styles.rest}>
            <Label line={20}>{statement}</Label>
          </Pressable>
        )}
      />
      <Pressable {...touchArea} style={isShort ? styles.dateBeside : styles.row}>
        <Label size={10} color="textGrey">
          Pernyataan dibuat pada tanggal:{' '}
        </Label>
        <Label bold>{dayjs().format('D-M-YYYY')}</Label>
      </Pressable>
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  bar: { gap: wp(12) },
  column: { gap: wp(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rest: { flex: 1 },
  dateBeside: { alignItems: 'flex-end' },
}));
