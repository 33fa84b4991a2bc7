import { DateTimePicker } from '@/ui/fields/DateTimePicker';
import { Datepicker } from '@/ui/fields/Datepicker';
import { DropDown } from '@/ui/fields/DropDown';

const city = { value: 1, label: 'Bandung' };

export const examples = {
  lists: () => (
    <>
      <DropDown isRequired label="Kota" placeholder="Pilih Kota" items={[city]} />
      <DropDown label="Kota" items={[city]} value={city.value} />
      <DropDown label="Kota" items={[city]} error="Kota Harus dipilih." />
      <DropDown disabled label="Kota" items={[city]} value={city.value} />
      <DropDown loading label="Kota" />
      <DropDown label="Kota" placeholder="Pilih Kota" onRetry={() => {}} />
      <DropDown type="defaultMarkup" items={[city]} titleBottomSheet="Default Markup" />
    </>
  ),
  dates: () => (
    <>
      <Datepicker isRequired label="Tanggal Lahir" placeholder="Pilih tanggal" />
      <Datepicker label="Tanggal Lahir" date="1990-12-31" />
      <Datepicker label="Tanggal Lahir" date="2020-01-01" error="Usia minimal 18 tahun." />
      <Datepicker disabled label="Tanggal Lahir" date="1990-12-31" />
      <DateTimePicker label="Kedaluwarsa" date="2024-05-01 10:30" />
      <DateTimePicker datepickerMode="date" displayFormat="YYYY-MM-DD" date="2024-05-01" />
    </>
  ),
};
