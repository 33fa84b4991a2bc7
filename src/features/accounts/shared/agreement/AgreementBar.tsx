import { View } from 'react-native';
import { dayjs } from '@/pure/dates';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { useControlProps } from '@/ui/form/sending';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { ToggleLabel } from '../../ToggleLabel';

interface ConsentProps {
  /** What the client declares by ticking. */
  statement: string;
  /** For a statement of a few words: the date stands beside it, and only the box can be pressed. */
  isShort?: boolean;
  isAgreed: boolean;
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
  const box = { value: isAgreed, onCheckChange: onToggle };
  const date = (
    <>
      <Label size={10} color="textGrey">
        Pernyataan dibuat pada tanggal:{' '}
      </Label>
      <Label bold>{dayjs().format('D-M-YYYY')}</Label>
    </>
  );
  const controlProps = useControlProps();
  if (isShort)
    return (
      <View {...controlProps} style={styles.row}>
        <Checkbox {...box} label={statement} rootStyle={styles.rest} />
        <View style={styles.dateBeside}>{date}</View>
      </View>
    );
  return (
    <View {...controlProps} style={styles.column}>
      <Checkbox
        {...box}
        name={statement}
        renderLabel={() => (
          <ToggleLabel onPress={onToggle}>
            <Label line={20}>{statement}</Label>
          </ToggleLabel>
        )}
      />
      <ToggleLabel onPress={onToggle} style={styles.row}>
        {date}
      </ToggleLabel>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  bar: { gap: wp(12) },
  column: { gap: wp(8) },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    rowGap: wp(6),
  },
  rest: { flexGrow: 1, flexBasis: wp(120) },
  dateBeside: { alignItems: 'flex-end' },
}));
