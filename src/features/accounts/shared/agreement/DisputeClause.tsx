import { View } from 'react-native';
import { RadioCircle } from '@/ui/fields/RadioCircle';
import { useControlProps } from '@/ui/form/sending';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ToggleLabel } from '../../ToggleLabel';

/** The values of the server's `case_dispute`: 1 for the court, 2 for arbitration. */
export type Forum = 1 | 2;

const FORUMS: [Forum, string][] = [
  [
    2,
    'Badan Arbitrase Perdagangan Berjangka Komoditi (BAKTI) berdasarkan Peraturan dan Prosedur Badan Arbitrase Perdangan Berjangka Komoditi (BAKTI);atau',
  ],
  [1, 'Pengadilan Negeri Jakarta Pusat'],
];

interface DisputeClauseProps {
  forum: Forum | undefined;
  onChoose: (forum: Forum) => void;
  /** One forum is chosen from the start: the chosen one is highlighted, and nothing asks for a choice. */
  hasDefault?: boolean;
}

/** The clause of the client agreement in which the client chooses where disputes are settled. */
export const DisputeClause = ({ forum, onChoose, hasDefault }: DisputeClauseProps) => {
  const styles = useStyles();
  return (
    <View
      {...useControlProps()}
      role="radiogroup"
      aria-label="Penyelesaian perselisihan"
      style={styles.clause}
    >
      <Label medium line={21}>
        3. Apabila perselisihan dan perbedaan pendapat yang timbul tidak dapat diselesaikan melalui cara
        sebagaimana dimaksud pada angka (1) dan (2), maka Para Pihak sepakat untuk menyelesaikan perselisihan
        melalui*):
      </Label>
      {FORUMS.map(([value, label]) => (
        <View
          key={value}
          style={[styles.choice, hasDefault && [styles.frame, forum === value && styles.chosen]]}
        >
          <RadioCircle name={label} isChosen={forum === value} onPress={() => onChoose(value)} />
          <ToggleLabel onPress={() => onChoose(value)} style={styles.label}>
            <Label medium line={21}>
              {label}
            </Label>
          </ToggleLabel>
        </View>
      ))}
      {!hasDefault && (
        <Label size={11} color="red1">
          *Wajib dipilih sebelum melanjutkan
        </Label>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  clause: { gap: wp(12) },
  choice: { flexDirection: 'row', gap: wp(10) },
  frame: { padding: wp(10), borderWidth: 1, borderRadius: wp(8), borderColor: theme.fullTransparent },
  chosen: { borderColor: theme.mainColor, backgroundColor: theme.green1 },
  label: { flex: 1 },
}));
