export const orders = {
  equity: 'Equity',
  Entry_Price: 'Harga Entry',
  Current_Price: 'Harga Saat Ini',
  Ticket_Number: 'No. Tiket',
  Gross_Profit: 'Gross P/L',
  expired_date: 'Tanggal Kedaluwarsa',
};
