import { View } from 'react-native';
import type { Fields } from '@/model/api';
import { isSameName, lettersOnly } from '@/pure/texts';
import { retrieveBankAttributes, retrieveBankTypeAttributes, retrieveCurrencyList } from '@/services/options';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import type { FormErrors } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import type { FieldDescription } from '../form/fields';
import { RequiredTick } from '../parts/RequiredTick';

/** The name of the checkbox that shows when the account holder's name isn't the client's. */
export const NAME_STATEMENT = 'name_statement';

const STATEMENT =
  "Sehubungan adanya perbedaan nama yang tercantum pada identitas diri dan nama yang tercatat pada rekening tabungan, maka bersama ini saya menyatakan bahwa saya benar-benar sebagai pemegang rekening tabungan yang saya cantumkan di atas.'";

/** The fields of a bank account, and the check that their statement is ticked if it shows. */
export const useBankFields = () => {
  const styles = useStyles();
  const identityName = useAppSelector((state) => userSelector(state)?.personal_info?.name ?? '');
  const isOtherName = ({ bank_account_name: holder }: Fields) =>
    !!holder && !isSameName(String(holder), identityName);

  const fields: FieldDescription[] = [
    { name: 'bank_id', label: 'Nama Bank', options: retrieveBankAttributes, testID: 'inp_select_nama_bank' },
    {
      name: 'bank_account_type_id',
      label: 'Jenis Rekening',
      options: retrieveBankTypeAttributes,
      testID: 'inp_select_jenis_rekening',
    },
    {
      name: 'bank_currency_id',
      label: 'Kurs Rekening Bank',
      options: retrieveCurrencyList,
      testID: 'inp_select_kurs',
    },
    {
      name: 'bank_account_no',
      label: 'No. Rekening',
      placeholder: 'Nomor Rekening...',
      kind: 'digits',
      testID: 'inp_no_rekening',
    },
    {
      name: 'bank_account_name',
      label: 'Nama Pemilik Rekening',
      filter: lettersOnly,
      testID: 'inp_nama_pemilik_rekening',
      renderBelow: (form) =>
        isOtherName(form.values) && (
          <RequiredTick {...form.checkbox(NAME_STATEMENT)} label={STATEMENT} labelStyle={styles.statement} />
        ),
    },
    {
      name: 'bank_branch',
      label: 'Nama Cabang',
      filter: (typed) => typed.replace(/[^\w "@!#$%'()*+/:<>?]/g, ''),
      testID: 'inp_nama_cabang',
    },
    { name: 'bank_phone_number', label: 'No. Telepon Bank', kind: 'digits', testID: 'inp_no_telp_bank' },
  ];
  const check = (values: Fields): FormErrors<Fields> => ({
    [NAME_STATEMENT]: isOtherName(values) && !values[NAME_STATEMENT] && 'name_statement_required',
  });
  return { fields, check };
};

const NOTES = [
  'Rekening bank ini akan menjadi rekening untuk deposit dan tarik dana',
  'Anda dapat menambahkan rekening bank baru (kurs USD atau IDR) di halaman Profil',
];

export const BankNotice = () => {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <Label bold color="dark1">
        PENTING
      </Label>
      {NOTES.map((note) => (
        <View key={note} style={styles.note}>
          <View style={styles.dot} />
          <Label size={11} line={17} style={styles.text}>
            {note}
          </Label>
        </View>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  statement: { color: theme.red1 },
  notice: {
    marginTop: wp(16),
    padding: wp(12),
    gap: wp(4),
    borderRadius: wp(8),
    backgroundColor: theme.softOrange,
  },
  note: { flexDirection: 'row', gap: wp(8) },
  dot: { width: wp(4), height: wp(4), marginTop: wp(7), borderRadius: wp(2), backgroundColor: theme.dark2 },
  text: { flex: 1 },
}));
