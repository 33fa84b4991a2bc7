import { act, fireEvent, screen } from '@testing-library/react-native';
import { advanceTime, done, general, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { RegionFields } from './RegionFields';

jest.useFakeTimers();

const NAMES = ['province', 'regency', 'district', 'village'] as const;

test.each([
  [1, { village: 1, zip: '40111' }],
  [2, { village: 2, zip: '' }],
])('village %i sets its own postal code, or none', async (id, change) => {
  serve(() =>
    done([
      { id: 1, name: 'Braga', kodepos: '40111' },
      { id: 2, name: 'Baru' },
    ]),
  );
  resetApp();
  await signedIn();
  const form = { values: { province: 1, regency: 1, district: 1 }, set: jest.fn(), field: () => ({}) };
  renderRoute('TukarRewards', {
    TukarRewards: () => <RegionFields form={form} names={NAMES} zipName="zip" />,
  });
  await advanceTime(0);
  fireEvent.press(screen.getByTestId('inp_select_kelurahan'));
  act(() => general().selectBottomSheet.stateCallback(id));
  expect(form.set).toHaveBeenLastCalledWith(change);
});
