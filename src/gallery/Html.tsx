import { ScrollView } from 'react-native';
import { wrapPreview } from '@/pure/texts';
import { Html } from '@/ui/html/Html';
import {
  useHtmlTableTagsStyle,
  useHtmlTagsStyle,
  useNewsBodyStyle,
  useNewsFrontStyle,
} from '@/ui/html/styles';

const instructions = `
<div><span class="fontSize16 bold">Transfer lewat ATM</span>
<ol><li>Masukkan kartu ATM dan <strong>PIN</strong> Anda.</li>
<li>Pilih menu <em>Transfer</em>, lalu:<ul><li>ke rekening bank ini</li><li>ke rekening bank lain</li></ul></li>
<li>Masukkan nomor <a href="https://qiva.test">Virtual Account</a> dan jumlah deposit.</li></ol>
<p>Dana masuk dalam beberapa menit.<br>Simpan bukti transfer Anda.</p>
<div class="text-danger">Transfer dari rekening orang lain akan ditolak.</div></div>`;

const cell = (text: string, style = '') => `<td style="${style}">${text}</td>`;
const agreement = `<rnagreement><h2>PERNYATAAN TELAH MELAKUKAN SIMULASI</h2>
<p>Yang mengisi formulir di bawah ini:</p>
<table><tbody><tr><td style="width:40%;">Nama</td>${cell(':')}${cell('Dewi Lestari')}</tr>
<tr>${cell('Alamat Rumah')}${cell(':')}${cell('Jl. Melati No. 5, Jakarta Pusat')}</tr>
<tr>${cell('Kantor Cabang yang di pilih')}${cell(':')}${cell('Jakarta')}</tr></tbody></table>
<table><thead><tr><th>Produk</th><th>Margin</th></tr></thead>
<tr>${cell('Emas')}${cell('$ 1.000')}</tr><tr>${cell('Indeks')}${cell('$ 500')}</tr></table>
<ol><li>Saya telah <strong>memahami</strong> isi pernyataan ini.</li><li>Saya mengisinya tanpa paksaan.</li></ol>
</rnagreement>`;

const news = `<p>Harga <b>emas</b> naik ke level tertinggi dalam dua pekan. ${'Pelaku pasar menunggu data inflasi. '.repeat(9)}</p>`;

const General = () => <Html source={instructions} styles={useHtmlTagsStyle()} />;
const Agreement = () => <Html source={agreement} styles={useHtmlTableTagsStyle()} />;
const Previews = () => {
  const [product, list] = [useNewsBodyStyle(), useNewsFrontStyle()];
  return [product, list].map((styles, index) => (
    <Html key={index} source={wrapPreview(news)} styles={styles} />
  ));
};

export const examples = {
  'without styles': () => (
    <ScrollView>
      <Html source={`<h1>Judul</h1><h3>Bagian</h3>${instructions}<hr><blockquote>Kutipan</blockquote>`} />
    </ScrollView>
  ),
  instructions: () => <General />,
  agreement: () => <Agreement />,
  previews: () => <Previews />,
  broken: () => (
    <Html source={'<p>Setengah <b>tebal</p><script>alert(1)</script> 1 < 2 <img src=x onerror=x> <a hre'} />
  ),
};
