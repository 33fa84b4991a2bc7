import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { restore } from '@/store/root';
import { getCurrentPopupStatus } from '@/store/overlays';
import { setInLoginSession } from '@/store/session';
import { LayerHost } from '@/ui/sheets/Layer';
import { VideoAgreeBottomSheet } from './VideoPrompts';

test('a notice that was open when the app was killed comes again once the client is signed in', () => {
  store.dispatch(restore({ generalReducer: { videoAgreeBottomSheet: { popupStatus: 'visible' } } }));
  render(
    <Provider store={store}>
      <LayerHost>
        <VideoAgreeBottomSheet />
      </LayerHost>
    </Provider>,
  );
  expect(screen.queryByText('Mengerti')).toBeNull();
  act(() => void store.dispatch(setInLoginSession(true)));
  fireEvent.press(screen.getByText('Mengerti'));
  expect(getCurrentPopupStatus()).toBe('shown');
});
