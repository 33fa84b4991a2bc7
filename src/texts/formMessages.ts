export const formMessages = {
  accountTypeRequired: 'Jenis Akun Harus dipilih.',
  passwordRequired:
    'Password harus terdiri dari minimal 6 karakter, 1 huruf besar, 1 huruf kecil, 1 angka dan tidak boleh menggunakan simbol.',
  confirmPasswordRequired: 'Konfirmasi Password harus diisi.',
  passwordNotSame: 'Password yang Anda masukkan tidak sama.',
  nameRequired: 'Nama harus diisi.',
  emailRequired: 'Email harus diisi.',
  emailValid: 'Email tidak valid',
  phoneRequired: 'No handphone harus diisi.',
  address_length: 'Alamat minimum 4 karakter.',
  alias_link_length: 'Url Referral minimal 3 karakter.',
  alias_link_rules: 'Url Referral tidak valid.',
};
