import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyPage } from './lazyPage';
import { PageBoundary } from './PageBoundary';

jest.mock('@/platform/vendors/errorReports');

test('a page whose script could not be fetched is fetched again at its next opening', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>Pasar</Text> });
  const Page = lazyPage(load);
  const open = () => render(<Page />, { wrapper: PageBoundary });

  const first = open();
  await screen.findByText('Halaman ini tidak dapat dibuka');
  first.unmount();
  open();
  expect(await screen.findByText('Pasar')).toBeOnTheScreen();
});
