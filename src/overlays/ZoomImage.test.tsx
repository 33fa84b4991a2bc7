import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { currentSizes } from '@/ui/sizes';
import { ZoomImage } from './ZoomImage';

const { wp } = currentSizes();
const open = (request: object) =>
  act(
    () =>
      void store.dispatch(
        setZoomimageModal({ visible: true, img: 'https://qiva.test/chart.png', ...request }),
      ),
  );
const height = () => StyleSheet.flatten(screen.UNSAFE_getByType(Image).props.style).height;

test('a picture has its height, or the usual one', () => {
  render(
    <Provider store={store}>
      <ZoomImage />
    </Provider>,
  );
  open({});
  expect(height()).toBe(wp(350));
  open({ height: wp(300) });
  expect(height()).toBe(wp(300));
  fireEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  open({});
  expect(height()).toBe(wp(350));
});
