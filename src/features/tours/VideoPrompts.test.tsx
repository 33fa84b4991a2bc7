import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { openVideoAgreeBottomSheet } from '@/store/general';
import { restore } from '@/store/root';
import { LayerHost } from '@/ui/sheets/Layer';
import { VideoAgreeBottomSheet } from './VideoPrompts';

test('a notice that was open when the app was killed stays away until it is opened anew', () => {
  store.dispatch(restore({ generalReducer: { videoAgreeBottomSheet: { popupStatus: 'visible' } } }));
  render(
    <Provider store={store}>
      <LayerHost>
        <VideoAgreeBottomSheet />
      </LayerHost>
    </Provider>,
  );
  expect(screen.queryByText('Mengerti')).toBeNull();
  act(() => void store.dispatch(openVideoAgreeBottomSheet({ understandCallback: () => {} })));
  expect(screen.getByText('Mengerti')).toBeTruthy();
});
