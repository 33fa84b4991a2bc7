import { screen } from '@testing-library/react-native';
import { advanceTime, type Answer, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { SymbolNews } from './SymbolNews';

jest.mock('@/platform/security/secrets');
jest.mock('@/services/analytics');
jest.mock('@/ui/html/Html', () => ({ Html: () => null }));

const Tab = () => <SymbolNews params={{ productSymbol: 'XAUUSD' }} toChart={() => {}} />;

test.each<[Answer]>([['unreachable'], [[400, { status: 0 }]]])(
  'a first page that meets %j is read again after a second, without an alert',
  async (failure) => {
    jest.useFakeTimers();
    resetApp();
    await signedIn();
    const data = [{ id: 1, title: 'x'.repeat(60), highlight_type_name: 'Breaking News' }];
    const calls = serve(() => (calls.length === 1 ? failure : [200, { status: 1, data, totalCount: 1 }]));
    renderRoute('symbolDetail', { symbolDetail: Tab });
    await advanceTime(10);
    expect(screen.getByLabelText('Memuat')).toBeTruthy();
    expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);
    await advanceTime(1000);
    await advanceTime(3000);
    expect(calls).toHaveLength(2);
    expect(screen.getByText(`${'x'.repeat(60)}...`)).toBeTruthy();
    expect(screen.getByText('Berita Terkini')).toBeTruthy();
  },
);
