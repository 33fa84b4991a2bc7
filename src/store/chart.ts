import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface ChartState {
  /** By trading account: 1 light, 0 night. */
  themeChart: Record<string, 0 | 1>;
}

export const chart = createSlice({
  name: 'chart',
  initialState: { themeChart: {} } as ChartState,
  reducers: {
    setThemeChart: ({ themeChart }, { payload }: PayloadAction<{ account: string; theme: 0 | 1 }>) => {
      themeChart[payload.account] = payload.theme;
    },
  },
});

export const { setThemeChart } = chart.actions;

export const themeChartSelector = ({ chartReducer }: { chartReducer: ChartState }) => chartReducer.themeChart;
