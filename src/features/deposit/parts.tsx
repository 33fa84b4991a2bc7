import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export const Heading = ({ children }: { children: string }) => (
  <Label role="heading" bold size={14} color="dark1" style={useStyles().heading}>
    {children}
  </Label>
);

interface PaymentNumberProps {
  label: string;
  number?: string;
  testID: string;
  onCopy: () => void;
}

/** The account number to transfer to. */
export const PaymentNumber = ({ label, number, testID, onCopy }: PaymentNumberProps) => {
  const styles = useStyles();
  return (
    <>
      <Label medium center>
        {label}
      </Label>
      <View style={styles.box}>
        <Label testID={testID} bold center selectable size={17} color="greenDemo" style={styles.number}>
          {number}
        </Label>
        <IconButton icon="copy" name={`Salin ${label}`} color={theme.greenDemo} onPress={onCopy} />
      </View>
    </>
  );
};

interface DetailRowProps {
  title: string;
  testID?: string;
  children: ReactNode;
  isFirst?: boolean;
  isBold?: boolean;
}

/** A title and its value, under a thin line. */
export const DetailRow = ({ title, testID, children, isFirst, isBold }: DetailRowProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, !isFirst && styles.divided]}>
      <Label tight bold={isBold} color="textGrey">
        {title}
      </Label>
      <View testID={testID} style={styles.value}>
        {typeof children === 'string' ? (
          <Label tight medium color="dark1" style={styles.text}>
            {children}
          </Label>
        ) : (
          children
        )}
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  heading: { marginTop: wp(20) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    minHeight: wp(48),
    marginVertical: wp(8),
    paddingHorizontal: wp(12),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.borderVaBg,
    backgroundColor: theme.vaNumberBg,
  },
  /** The margin balances the icon on the right, so that the number is centred. */
  number: { flex: 1, marginLeft: wp(28) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(10), paddingVertical: wp(10) },
  divided: { borderTopWidth: 1, borderTopColor: theme.borderLine },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: wp(6) },
  text: { flexShrink: 1, textAlign: 'right' },
}));
