import { View } from 'react-native';
import { InputText2 } from '@/ui/fields/InputText2';
import { Label } from '@/ui/Label';
import { SearchInputText } from '@/ui/fields/SearchInputText';

const prefix = () => (
  <View style={{ flex: 1, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '#E8F6EF' }}>
    <Label>IDR</Label>
  </View>
);
const rules = ['Minimal 8 karakter', 'Satu huruf besar', 'Satu angka'];

export const examples = {
  states: () => (
    <>
      <InputText2 label="Nama" placeholder="Nama lengkap" />
      <InputText2 isRequired label="Nama" value="Ayu Lestari" />
      <InputText2 autoFocus label="Nama" value="Ayu Lestari" />
      <InputText2 isRequired label="Nama" value="A" error="Minimal 3 karakter." />
      <InputText2 disabled label="Nama" value="Ayu Lestari" />
      <InputText2 textArea label="Alamat" value={'Jalan Braga 1\nBandung'} />
    </>
  ),
  ends: () => (
    <>
      <InputText2 secureTextEntry showPassword label="Password" value="Rahasia#12" />
      <InputText2 secureTextEntry showPassword label="Password" value="rahasia" error={rules} />
      <InputText2 generate label="Alias" value="ayu-lestari" />
      <InputText2 isTextGreen type="USD" label="Jumlah" value={250} />
      <InputText2 renderPrefix={prefix} label="Jumlah" placeholder="Jumlah Deposit" />
    </>
  ),
  search: () => (
    <>
      <SearchInputText placeholder="Cari Produk" value="" removeInput />
      <SearchInputText placeholder="Cari Produk" value="EURUSD" removeInput />
      <SearchInputText isNoTyping placeholder="Cari Produk QIVA..." />
    </>
  ),
};
