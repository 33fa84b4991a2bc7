export const common = {
  email: 'Email',
  balance: 'Balance',
  today: 'Today',
  ButtonLanjut: 'Lanjut',
  ButtonKembali: 'Kembali',
  Take_Profit: 'Take Profit',
  Stop_Loss: 'Stop Loss',
  Commission: 'Komisi',
  Swap: 'Swap',
  readMore: 'Selengkapnya',
};
