import { createSlice } from '@reduxjs/toolkit';
import { keyReducers, closed, type Sheet } from '../keyReducers';

/** Sheets that explain a product or change it. */
export interface ProductSheetsState {
  symbolBottomSheet: {
    activeSymbol: string;
    onSelect: (symbol: string) => void;
    isLandscape?: boolean;
  } & Sheet;
  /** "analysis" shows the introduction to the analysis. */
  sentimenBottomSheet: { type: 'analysis' | null } & Sheet;
  /** Explains the average daily range. Nothing uses its `type`. */
  adrInformation: { type: 'tooltipSignal' | null } & Sheet;
  productDetailBottomSheet: { title: string; desc: string } & Sheet;
}

const initialState: ProductSheetsState = {
  symbolBottomSheet: { ...closed, activeSymbol: '', onSelect: () => {} },
  sentimenBottomSheet: { ...closed, type: null },
  adrInformation: { ...closed, type: null },
  productDetailBottomSheet: { ...closed, title: '', desc: '' },
};

const { merge, open, close } = keyReducers(initialState);

export const productSheets = createSlice({
  name: 'productSheets',
  initialState,
  reducers: {
    openSymbolBottomSheet: {
      reducer: open('symbolBottomSheet'),
      prepare: (activeSymbol = '', onSelect: (symbol: string) => void = () => {}, isLandscape?: boolean) => ({
        payload: { activeSymbol, onSelect, isLandscape },
      }),
    },
    closeSymbolBottomSheet: close('symbolBottomSheet'),
    setSentimenBottomSheet: merge('sentimenBottomSheet'),
    setAdrInformation: merge('adrInformation'),
    openProductBottomSheet: open('productDetailBottomSheet'),
    closeProductBottomSheet: close('productDetailBottomSheet'),
  },
});

export const {
  openSymbolBottomSheet,
  closeSymbolBottomSheet,
  setSentimenBottomSheet,
  setAdrInformation,
  openProductBottomSheet,
  closeProductBottomSheet,
} = productSheets.actions;
