import { test } from './phone';

test('the signal pages and the tabs of a product show what they have read', async ({ phone }) => {
  await phone.signIn();
  const { push } = phone.navigation;
  const product = { symbolId: 'EURUSD', productId: 'EURUSD', productSymbol: 'EURUSD', refreshId: 'new' };
  push('SignalScreen', { activeTabIndex: 1 });
  await phone.see('Platinum');
  push('TopMoverScreen');
  await phone.see('mover');
  push('TopVolume');
  await phone.see('trending');
  push('symbolDetail', { ...product, activeTabIndex: 2 });
  await phone.see('signal');
  push('symbolDetail', { ...product, activeTabIndex: 5 });
  await phone.see('event');
});
