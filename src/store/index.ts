import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { persistStore } from './persistence';
import { rootReducer, type RootState } from './root';

export type { RootState };

export const store = configureStore({
  reducer: rootReducer,
  // Overlays keep their callbacks in the state.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  devTools: __DEV__,
});

/** Resolves once the persisted state is restored. Nothing may render before. */
export const restored = persistStore(store);

export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
