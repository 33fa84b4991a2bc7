import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { keepStored } from './persistence';
import { rootReducer, type RootState } from './root';

export type { RootState };

export const store = configureStore({
  reducer: rootReducer,
  // Overlays keep their callbacks in the state.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  devTools: __DEV__,
});

/** Done once the stored state is back. Nothing may be drawn before. */
export const restored = keepStored(store);

export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
