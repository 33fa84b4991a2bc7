import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';
import { retrieveClaKabupaten, useOptions } from '@/services/options';
import { type Answer, resetApp, serve } from '@/services/testing';
import { store } from '@/store';
import { Button } from '../buttons/Button';
import { Attachment } from '../fields/Attachment';
import { Checkbox } from '../fields/Checkbox';
import { Datepicker } from '../fields/Datepicker';
import { DropDown } from '../fields/DropDown';
import { InputText2 } from '../fields/InputText2';
import { RadioButtons1 } from '../fields/RadioButtons1';
import { Page } from '../page/Page';
import { Sheet } from '../sheets/Sheet';
import { currentSizes } from '../sizes';
import { useForm } from './useForm';

type Values = Record<string, unknown>;
const EMPTY = { province: null, city: null, zip: '', born: '', local: null, agreed: false, ktp: null };
const PROVINCES = [
  { value: 32, label: 'Jawa Barat' },
  { value: 51, label: 'Bali' },
];
const { wp } = currentSizes();
const onSubmit = jest.fn();

interface Props {
  required?: string[];
  stored?: Values;
  isSending?: boolean;
}

const Form = ({ required = [], stored, isSending }: Props) => {
  const form = useForm<Values>({
    initial: EMPTY,
    dependsOn: { city: 'province', zip: 'city' },
    check: (values) =>
      Object.fromEntries(required.map((name) => [name, !values[name] && `${name}_required`])),
    onSubmit,
  });
  const cities = useOptions(retrieveClaKabupaten, form.values.province);
  return (
    <Page testID="page" bar={<Button label="Simpan" isSubmitting={isSending} />}>
      <DropDown label="Provinsi" items={PROVINCES} {...form.select('province')} />
      <DropDown label="Kota" {...cities} {...form.select('city')} />
      <InputText2 label="Kode Pos" {...form.text('zip', (typed) => typed.replace(/\D/g, ''))} />
      <Datepicker label="Lahir" {...form.date('born')} />
      <RadioButtons1 items={[{ label: 'Tidak', value: 0 }]} {...form.radio('local')} />
      <Checkbox label="Setuju" {...form.checkbox('agreed')} />
      <Attachment title="KTP" {...form.photo('ktp')} />
      <Button label="Kirim" onPress={form.submit} />
      <Button label="Ulang" onPress={() => form.reset(stored)} />
    </Page>
  );
};

const form = (props: Props = {}) => (
  <Provider store={store}>
    <Form {...props} />
  </Provider>
);
const show = (props?: Props) => render(form(props));
const overlays = () => store.getState().generalReducer;
const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));
const choose = async (field: RegExp, value: number) => {
  fireEvent.press(await screen.findByRole('button', { name: field }));
  await act(async () => overlays().selectBottomSheet.stateCallback(value));
};
const submitted = () => {
  onSubmit.mockClear();
  fireEvent.press(screen.getByText('Kirim'));
  return onSubmit.mock.lastCall?.[0];
};
const list = (id: number, name: string): Answer => [200, { status: 1, data: [{ id, name }] }];
const citiesOf = (address: string) => (address.endsWith('32') ? list(1, 'Bandung') : list(2, 'Denpasar'));

beforeEach(() => {
  resetApp();
  serve((_path, { address }) => citiesOf(address));
});

test('every kind of field writes to the form, and a reset empties them all', async () => {
  const ktp = { uri: 'file://ktp.jpg', type: 'image/jpeg', name: 'ktp.jpg' };
  show({ required: ['province'] });
  await choose(/Provinsi/, 32);
  await choose(/Kota/, 1);
  fireEvent.changeText(screen.getByLabelText('Kode Pos'), '40-111');
  press(/Lahir/);
  act(() => overlays().datepickerBottomSheet.stateCallback(new Date(1990, 11, 31)));
  press('Tidak', 'radio');
  press('Setuju', 'checkbox');
  press('KTP');
  act(() => overlays().imageSourceModal.callback(ktp));
  expect(submitted()).toEqual({
    province: 32,
    city: 1,
    zip: '40111',
    born: '1990-12-31',
    local: 0,
    agreed: true,
    ktp,
  });

  fireEvent.press(screen.getByText('Ulang'));
  expect(screen.queryByText(/Jawa Barat|Bandung|1990|harus di/)).toBeNull();
  expect(screen.getByLabelText('Kode Pos').props.value).toBe('');
  expect(screen.getByRole('radio')).not.toBeChecked();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(screen.getByText('Unggah Foto')).toBeOnTheScreen();
});

test('nothing can be changed while the form is sent', () => {
  show();
  const controls = () => screen.queryAllByLabelText(/Provinsi|Kode Pos|Lahir|Tidak|Setuju|KTP/);
  expect(controls()).toHaveLength(6);
  screen.rerender(form({ isSending: true }));
  expect(controls()).toEqual([]);
  fireEvent.press(screen.getByLabelText('Setuju', { includeHiddenElements: true }));
  screen.rerender(form());
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('stored values show once their list is there, and another parent empties every level below', async () => {
  show({ stored: { province: 32, city: 1, zip: '40111' } });
  fireEvent.press(screen.getByText('Ulang'));
  await screen.findByText('Bandung');
  await choose(/Provinsi/, 32);
  expect(submitted()).toMatchObject({ city: 1, zip: '40111' });

  serve(() => 'silent');
  await choose(/Provinsi/, 51);
  expect(submitted()).toEqual({ ...EMPTY, province: 51 });
});

test("a former parent's late list is dropped", async () => {
  let release = () => {};
  const late = new Promise<void>((resolve) => (release = resolve));
  serve(async (_path, { address }) => {
    if (address.endsWith('32')) await late;
    return citiesOf(address);
  });
  show();
  await choose(/Provinsi/, 32);
  await choose(/Provinsi/, 51);
  await screen.findByRole('button', { name: /Kota/ });
  await act(async () => {
    release();
    await new Promise((resolve) => setTimeout(resolve));
  });
  press(/Kota/);
  expect(overlays().selectBottomSheet.items).toEqual([{ value: 2, label: 'Denpasar' }]);
});

test('a failed list can be asked for again, and the stored value waits for it', async () => {
  serve(() => 'unreachable');
  show({ stored: { province: 32, city: 1 } });
  fireEvent.press(screen.getByText('Ulang'));
  const retry = await screen.findByText('Coba Lagi');
  serve((_path, { address }) => citiesOf(address));
  fireEvent.press(retry);
  await screen.findByText('Bandung');
  expect(screen.queryByText('Coba Lagi')).toBeNull();
});

test('an error for a field that only the server knows blocks the submission, and is shown', () => {
  show({ required: ['mother_name'] });
  expect(submitted()).toBeUndefined();
  expect(overlays().toastController).toMatchObject({ visible: true, message: 'Nama Ibu Harus diisi.' });
});

describe('scrolling', () => {
  const TOPS = { 'Kode Pos': 500, Lahir: 900, Setuju: 1300 };
  const HEIGHT = 50;
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
  const resize = (height: number) =>
    fireEvent(screen.getByTestId('page'), 'layout', { nativeEvent: { layout: { height } } });

  /** Tests have no layout, so a measured view gets its place from `TOPS`, by the label inside it. */
  const topOf = (view: unknown) => {
    const root = screen.UNSAFE_root.find((node: { instance: unknown }) => node.instance === view);
    return Object.entries(TOPS).find(
      ([label]) => root.findAll((node: { children: unknown[] }) => node.children.includes(label)).length,
    )![1];
  };
  beforeEach(() => {
    const view = (View as unknown as { prototype: View }).prototype;
    scrollTo.mockClear();
    Object.assign(ScrollView.prototype, { getInnerViewRef: () => ({}) });
    view.measureInWindow = function (callback) {
      callback(0, topOf(this), 320, HEIGHT);
    };
    view.measureLayout = function (_content, callback) {
      callback(0, topOf(this), 320, HEIGHT);
    };
  });

  test("goes to the topmost error, whatever the server's order and the kind of field", async () => {
    show({ required: ['agreed', 'born'] });
    resize(600);
    fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { y: 1200 } } });
    expect(submitted()).toBeUndefined();
    await waitFor(() => expect(scrollTo.mock.lastCall?.[0]).toMatchObject({ y: 900 - wp(32) }));
  });

  test('keeps the field being typed in above the keyboard', () => {
    show();
    resize(700);
    fireEvent(screen.getByLabelText('Kode Pos'), 'focus');
    expect(scrollTo).not.toHaveBeenCalled();
    resize(300);
    expect(scrollTo.mock.lastCall?.[0]).toMatchObject({ y: 500 + HEIGHT + wp(32) - 300 });
  });

  test('does so in a sheet too', () => {
    render(
      <Sheet visible onClose={() => {}}>
        <InputText2 label="Kode Pos" />
      </Sheet>,
    );
    const resizeSheet = (height: number) =>
      fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { height } } });
    resizeSheet(700);
    fireEvent(screen.getByLabelText('Kode Pos'), 'focus');
    resizeSheet(300);
    expect(scrollTo.mock.lastCall?.[0]).toMatchObject({ y: 500 + HEIGHT + wp(32) - 300 });
  });
});
