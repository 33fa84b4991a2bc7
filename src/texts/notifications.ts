export const notifications = {
  promo_events: 'Promo & Event',
  notifAccount: 'Akun',
  notifAlert: 'Transaksi',
  notifPromo: 'Update',
};
