import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PositionRatio, ProductRecord } from '@/model/market';
import { keyReducers } from '../keyReducers';

/** What the active account may trade. `tradeableDataSelector` puts symbols, products and ratios together. */
export interface ProductsState {
  /** Symbol ids, in the trading server's order. */
  tradeableSymbol: string[];
  availableProducts: ProductRecord[];
  accountPositionRatio: PositionRatio[];
  userFavorites: { symbol: string }[];
  appSymbols: { forex_commodity?: unknown[]; index?: unknown[] };
  /**
   * `metadiff` is the device's time minus the trading server's, in seconds. `clocks` names the account and
   * the time zone that it was read for.
   */
  metaTimeResponse: { metadiff: number; metatime: string; clocks?: string };
}

const initialState: ProductsState = {
  tradeableSymbol: [],
  availableProducts: [],
  accountPositionRatio: [],
  userFavorites: [],
  appSymbols: {},
  metaTimeResponse: { metadiff: 0, metatime: '' },
};

const { set } = keyReducers(initialState);

export const products = createSlice({
  name: 'products',
  initialState,
  reducers: {
    setTradeableSymbol: set('tradeableSymbol'),
    setAvailableProducts: set('availableProducts'),
    setAccountPositionRatio: set('accountPositionRatio'),
    setAppSymbols: set('appSymbols'),
    setMetatimeResponse: set('metaTimeResponse'),
    setUserFavorites: set('userFavorites'),
    pushNewFavorites: (state, { payload }: PayloadAction<{ symbol: string }>) => {
      state.userFavorites.push(payload);
    },
    removeFavorite: (state, { payload }: PayloadAction<{ symbol: string }>) => {
      state.userFavorites = state.userFavorites.filter(({ symbol }) => symbol !== payload.symbol);
    },
  },
});

export const {
  setTradeableSymbol,
  setAvailableProducts,
  setAccountPositionRatio,
  setAppSymbols,
  setMetatimeResponse,
  setUserFavorites,
  pushNewFavorites,
  removeFavorite,
} = products.actions;
