export const signals = {
  'all-signals': 'Semua Signal',
  'signal-performance': 'Performa Signal ',
};
