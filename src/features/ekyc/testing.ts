import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Fields } from '@/model/api';
import { advanceTime, type Answer, done, type Received, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';

/** An attribute list. A name that ends in "*" is required. */
export const attributes = (values: Fields) =>
  done({
    attributes: Object.entries(values).map(([name, value]) => ({
      attribute: name.replace('*', ''),
      is_required: name.endsWith('*'),
      value,
    })),
  });

const OPTIONS = [1, 2, 4, 7, 101].map((id) => ({ id, name: `Pilihan ${id}`, kodepos: `1000${id}` }));

/** Signs in, and answers requests by the last part of their path. Returns a getter for the bodies sent. */
export const startWith = async (
  answers: Record<string, Answer | ((call: Received) => Answer | Promise<Answer>)>,
) => {
  resetApp();
  await signedIn({ personal_info: { user_id: 1, name: 'Dewi Lestari' } });
  const calls = serve((path, call) => {
    const answer = answers[path.split('/').at(-1)!];
    if (answer) return typeof answer === 'function' ? answer(call) : answer;
    if (path.includes('/live')) return done(OPTIONS);
    return call.method === 'POST' ? done() : 'silent';
  });
  return (name: string) =>
    calls.filter(({ address }) => address.split('?')[0]!.endsWith(name)).map(({ body }) => body as Fields);
};

export const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`inp_${name}`), text);

export const choose = async (name: string, value: number) => {
  fireEvent.press(screen.getByTestId(`inp_select_${name}`));
  act(() => store.getState().generalReducer.selectBottomSheet.stateCallback(value));
  await advanceTime(0);
};

/** Presses a button, and waits until it can be pressed again. */
export const press = async (testID = 'btn_submit') => {
  fireEvent.press(screen.getByTestId(testID));
  await advanceTime(1100);
};
