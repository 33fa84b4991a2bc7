import { View } from 'react-native';
import type { Id } from '@/model/api';
import { toDisplay } from '@/pure/money';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { multiplyAmount } from '../shared/amount';
import { ConversionEstimate } from '../shared/AmountField';
import { Notice } from '../Notice';

/** The transaction type whose rate is that of the day of the transfer. */
const FLOATING_RATE = 7;

interface Transfer {
  source?: { currency: string; transaction_id: Id; tran_rate: number };
  bankCurrency?: string;
}

const isFloating = ({ source }: Transfer) => Number(source?.transaction_id) === FLOATING_RATE;
const directionOf = ({ source, bankCurrency }: Transfer) => `${source?.currency}>${bankCurrency}`;

export const CurrentBalance = ({ equity }: { equity: Id }) => {
  const styles = useStyles();
  return (
    <View style={styles.balance}>
      <Label color="white" testID="value_currenct_balance_label" style={styles.balanceLabel}>
        Jumlah Dana Saat Ini
      </Label>
      <Label bold tight size={14} color="white" testID="value_current_balance_currency">
        USD
      </Label>
      <Label bold tabular size={14} color="white" testID="value_current_balance">
        {toDisplay(equity, '')}
      </Label>
    </View>
  );
};

/** The server marks bold stretches with "[b]" and "[/b]". */
export const Information = ({ text }: { text: string }) => (
  <Notice color="wdAlert2">
    <Label size={11}>
      {text.split(/\[b\](.*?)\[\/b\]/s).map((piece, index) => (
        <Label key={index} size={11} bold={index % 2 === 1}>
          {piece.replace(/\[\/?b\]/g, '')}
        </Label>
      ))}
    </Label>
  </Notice>
);

export const DollarBankNote = (transfer: Transfer) => {
  const direction = directionOf(transfer);
  return (
    (direction === 'USD>USD' || (direction === 'IDR>USD' && !isFloating(transfer))) && (
      <Note>
        * Swift Code dan Bank State Branch wajib diisi jika mata uang rekening bank tujuan Anda adalah USD.
      </Note>
    )
  );
};

export const ConversionNote = ({ amount, ...transfer }: Transfer & { amount: string }) => {
  const direction = directionOf(transfer);
  if (direction === 'IDR>IDR')
    return (
      <ConversionEstimate
        label="Estimasi Nilai Konversi Withdraw Anda"
        prefix="IDR "
        amount={multiplyAmount(amount, transfer.source?.tran_rate)}
      />
    );
  if (isFloating(transfer))
    return (
      direction === 'USD>IDR' && (
        <Note>
          **Khusus penarikan dana dari sumber dana USD ke rekening IDR atau sebaliknya, konversi akan dihitung
          sesuai kurs pada saat dana ditransfer ke rekening Anda.
        </Note>
      )
    );
  return (
    (direction === 'USD>IDR' || direction === 'IDR>USD') && (
      <Note>*Konversi akan dihitung sesuai kurs pada saat dana ditransfer ke rekening Anda.</Note>
    )
  );
};

const Note = ({ children }: { children: string }) => (
  <Label size={10} color="rejected" style={useStyles().note}>
    {children}
  </Label>
);

const useStyles = createUseStyles(({ wp }) => ({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    marginTop: wp(14),
    padding: wp(16),
    borderRadius: wp(8),
    backgroundColor: theme.mainColor,
  },
  balanceLabel: { flex: 1 },
  note: { marginTop: wp(8) },
}));
