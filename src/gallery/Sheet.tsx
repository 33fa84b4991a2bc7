import { FlatList } from 'react-native';
import { Label } from '@/ui/Label';
import { DraggableSheet } from '@/features/chart/sheets/DraggableSheet';
import { Button } from '@/ui/buttons/Button';
import { Sheet, useListEnd } from '@/ui/sheets/Sheet';
import { theme } from '@/ui/theme';

const rows = Array.from({ length: 40 }, (_, index) => `Baris ${index + 1}`);
const row = (text: string) => (
  <Label key={text} style={{ padding: 10 }}>
    {text}
  </Label>
);
const LongList = () => <FlatList data={rows} renderItem={({ item }) => row(item)} {...useListEnd()} />;
const close = () => {};
const light = { backgroundColor: theme.white };
const dark = { backgroundColor: theme.dark1 };

export const examples = {
  titled: () => (
    <Sheet visible title="Opsi" onClose={close} bar={<Button label="Simpan" />}>
      {rows.slice(0, 4).map(row)}
    </Sheet>
  ),
  'long content': () => (
    <Sheet visible title="Opsi" onClose={close} bar={<Button label="Simpan" />}>
      {rows.map(row)}
    </Sheet>
  ),
  'long list': () => (
    <Sheet visible ownScroll title="Opsi" onClose={close}>
      <LongList />
    </Sheet>
  ),
  'dragged, light': () => (
    <DraggableSheet visible theme={1} intialDrag={240} styleViewRoot={light}>
      {row('Isi panel')}
    </DraggableSheet>
  ),
  'dragged, dark': () => (
    <DraggableSheet visible withBackdrop intialDrag={240} styleViewRoot={dark}>
      {null}
    </DraggableSheet>
  ),
};
