import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from '../buttons/Button';
import { InputText2 } from '../fields/InputText2';
import { useForm } from './useForm';

const onSubmit = jest.fn();
const Form = () => {
  const form = useForm({
    initial: { name: '', email: '' },
    check: ({ name, email }) => ({
      name: !name && 'nameRequired',
      email: !email.includes('@') && 'emailValid',
    }),
    onSubmit,
  });
  return (
    <>
      <InputText2 label="Nama" {...form.text('name')} />
      <InputText2 label="Email" {...form.text('email')} />
      <Button label="Kirim" onPress={form.submit} />
    </>
  );
};

const fill = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const said = () => screen.queryAllByText(/harus diisi|tidak valid/).map(({ props }) => props.children[1]);

test('says what is wrong where the user has been, and everywhere once the form was sent', () => {
  render(<Form />);
  fill('Email', 'ayu');
  expect(said()).toEqual([]);
  fireEvent(screen.getByLabelText('Email'), 'blur');
  expect(said()).toEqual(['Email tidak valid']);
  fireEvent.press(screen.getByText('Kirim'));
  expect(said()).toEqual(['Nama harus diisi.', 'Email tidak valid']);
  expect(onSubmit).not.toHaveBeenCalled();

  fill('Email', 'ayu@qiva.test');
  fill('Nama', 'Ayu');
  expect(said()).toEqual([]);
  fireEvent(screen.getByLabelText('Email'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalledWith({ name: 'Ayu', email: 'ayu@qiva.test' });
});
