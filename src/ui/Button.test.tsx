import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { Button } from './Button';

test('while it submits, a button shows a spinner, ignores presses and keeps its name', () => {
  const send = jest.fn();
  const button = (isSubmitting: boolean) => (
    <Provider store={store}>
      <Button label="Kirim" isSubmitting={isSubmitting} onPress={send} />
    </Provider>
  );
  const { rerender } = render(button(true));
  expect(screen.queryByText('Kirim')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Kirim', busy: true, disabled: true }));
  expect(send).not.toHaveBeenCalled();

  rerender(button(false));
  fireEvent.press(screen.getByRole('button', { name: 'Kirim' }));
  expect(send).toHaveBeenCalledWith();
});
