import { openDatepicker, openHeaderSelectDialog, openMenuDialog, openSelectDialog } from '@/store/overlays';

const cities = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ value: index, label: `Kota ${index + 1}` }));
const ignore = () => {};
const group = (label_header: string, id: number) => ({
  id,
  label_header,
  list_sub_item: [['Umum', 'Pembayaran'].map((sub_label, value) => ({ id, label_header, sub_label, value }))],
});
const groups = [group('Akun', 1), group('Deposit', 2)];

export const examples = {
  'short list': () => openSelectDialog({ items: cities(4), selectedItem: 1, stateCallback: ignore }),
  'long list': () =>
    openSelectDialog({
      items: cities(10_000),
      selectedItem: 1,
      placeholder: 'Cari Kota',
      titleBottomSheet: 'Pilih Kota',
      stateCallback: ignore,
    }),
  'bank accounts': () => openSelectDialog({ items: cities(7), bottomButton: true, stateCallback: ignore }),
  'grouped list': () =>
    openHeaderSelectDialog({
      items: groups,
      selectedItem: groups[1]?.list_sub_item[0]?.[0],
      stateCallback: ignore,
    }),
  menu: () =>
    openMenuDialog({
      titleMenu: 'Opsi',
      items: [
        { label: 'Atur Markup', handlePress: ignore },
        { label: 'Lihat Detail', handlePress: ignore },
      ],
    }),
  date: () => openDatepicker({ date: new Date(1990, 11, 31), stateCallback: ignore }),
  'date and time': () =>
    openDatepicker({
      date: new Date(2024, 4, 1, 10, 30),
      minimumDate: new Date(2024, 0, 1),
      maximumDate: new Date(2025, 11, 31),
      mode: 'datetime',
      intervalMinutes: 15,
      stateCallback: ignore,
    }),
};
