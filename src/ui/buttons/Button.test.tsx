import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('while it submits, a button shows a spinner, ignores presses and keeps its name', () => {
  const send = jest.fn();
  const { rerender } = render(<Button isSubmitting label="Kirim" onPress={send} />);
  expect(screen.queryByText('Kirim')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Kirim', busy: true, disabled: true }));
  expect(send).not.toHaveBeenCalled();

  rerender(<Button label="Kirim" onPress={send} />);
  fireEvent.press(screen.getByRole('button', { name: 'Kirim' }));
  expect(send).toHaveBeenCalledWith();
});
