export const funds = {
  bankSwiftCode: 'Bank Swift Code',
  RekeningBerhasil: 'Rekening Bank Baru Telah Didaftarkan',
  VerifikasiBank: 'Kami akan melakukan verifikasi rekening bank Anda terlebih dahulu.',
  bankStateBranch: 'Bank State branch',
  manageBankAccountAlert:
    'Rekening Bank digunakan untuk proses penarikan Saldo. Anda hanya dapat menambahkan rekening bank pribadi milik Anda.',
  bankAccountType: 'Tipe Rekening',
  bank: 'Bank',
  branch: 'Cabang',
  bankBranch: 'Cabang...',
  bankAccountNumber: 'No. Rekening',
  bankAccountName: 'Nama Pemilik Rekening',
  phoneCellular: 'No. Telepon Bank',
  delete_bank: 'Hapus Rekening Bank',
  bank_cannot_delete: 'Rekening Bank Tidak Dapat Dihapus',
  alertOneBank:
    'Anda wajib memiliki minimal 1 rekening yang tersimpan untuk dapat melakukan transaksi atau penarikan dana.',
  alertReferralBank:
    'Rekening ini sedang digunakan sebagai rekening penerima bonus referral. Silakan mengganti rekening penerima bonus referral dengan rekening lain untuk dapat menghapus rekening ini.',
  alertReferralOnProgress: 'Rekening ini sedang dalam proses pengajuan Program Referral.',
  alertDeleteBankAcc: 'Apakah Anda yakin ingin menghapus rekening bank ini?',
};
