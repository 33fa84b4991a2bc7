import { html } from './html';

export const terms = html`
  <p>Dengan membuka akun dan menggunakan aplikasi QIVA, Anda menyetujui ketentuan berikut.</p>
  <h2>1. Akun</h2>
  <p>
    Setiap orang hanya dapat mendaftar satu kali. Data yang Anda berikan harus benar dan diperbarui bila
    berubah.
  </p>
  <h2>2. Keamanan</h2>
  <p>
    Password, PIN, dan kode OTP bersifat rahasia. QIVA tidak pernah memintanya melalui telepon atau pesan.
  </p>
  <h2>3. Risiko</h2>
  <p>Perdagangan kontrak berjangka berisiko tinggi. Anda dapat kehilangan seluruh dana yang Anda setorkan.</p>
  <h2>4. Kebijakan Privasi</h2>
  <p>Data pribadi Anda hanya digunakan untuk menyediakan layanan dan memenuhi kewajiban hukum.</p>
`;
