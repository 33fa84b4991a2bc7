import { Checkbox } from '@/ui/fields/Checkbox';
import { Radio } from '@/ui/fields/Radio';
import { RadioButtons1 } from '@/ui/fields/RadioButtons1';
import { Switch } from '@/ui/fields/Switch';

const answers = [
  { label: 'Ya', value: 'yes' },
  { label: 'Tidak', value: 'no' },
];

export const examples = {
  ticks: () => (
    <>
      <Checkbox label="Saya setuju dengan kebijakan privasi." />
      <Checkbox value label="Saya telah membaca dan menyetujui semua pernyataan dalam perjanjian ini." />
      <Checkbox label="Saya setuju." error="Harus dipilih." />
      <Radio checked label="Close Order" />
      <Radio checked label="Close By" />
      <RadioButtons1 isRequired label="Apakah Anda WNI?" items={answers} />
      <RadioButtons1 label="Apakah Anda WNI?" items={answers} value="yes" />
      <RadioButtons1 label="Apakah Anda WNI?" items={answers} error="Harus dipilih." />
      <RadioButtons1 disabled label="Apakah Anda WNI?" items={answers} value="yes" />
    </>
  ),
  switches: () => (
    <>
      <Switch name="Mati" />
      <Switch name="Hidup" value />
      <Switch name="Terkunci" disabled />
      <Switch name="Terkunci, hidup" disabled value />
      <Switch name="Belum bisa" disabled info />
    </>
  ),
};
