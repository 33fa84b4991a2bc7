import type { ChartTool } from '@/model/chart';
import { CHART_TYPE, type ChartType, type TimeFrame } from '@/model/chartMessages';
import { type RootState, store } from '@/store';
import { themeChartSelector } from '@/store/chart';
import { setOverhaulSetting } from '@/store/overlays';
import { accountIdSelector, activeAccountSelector, userSelector } from '@/store/selectors';

interface Preferences {
  favoriteIndicator: ChartTool[];
  favoriteDrawing: ChartTool[];
  timeFrame: TimeFrame[];
  graphicTypes: ChartType[];
}

const NONE: never[] = [];

/** The storage key of preferences and indicators. All demo accounts of a user share one. */
export const accountKeySelector = (state: RootState) => {
  const { id, live_id, is_demo_account } = activeAccountSelector(state);
  return String((is_demo_account ? userSelector(state).demo_accounts?.[0]?.demo_id : live_id) ?? id);
};

const userIdOf = (state: RootState) => userSelector(state).personal_info?.user_id ?? '';

export const preferenceOf = <Name extends keyof Preferences>(state: RootState, name: Name) => {
  const entry = state.generalReducer.overhaulSettings[name]?.find(
    ({ user_id }) => user_id === userIdOf(state),
  );
  return (entry?.account[accountKeySelector(state)] ?? NONE) as Preferences[Name];
};

export const writeOverhaulSettings = <Name extends keyof Preferences>(
  name: Name,
  values: Preferences[Name],
) => {
  const state = store.getState();
  const user_id = userIdOf(state);
  const entries = state.generalReducer.overhaulSettings[name] ?? [];
  const own = entries.find((entry) => entry.user_id === user_id);
  const changed = { user_id, account: { ...own?.account, [accountKeySelector(state)]: values } };
  setOverhaulSetting({
    [name]: own ? entries.map((entry) => (entry === own ? changed : entry)) : [...entries, changed],
  });
};

export const timeFrameSelector = (state: RootState) => preferenceOf(state, 'timeFrame')[0] ?? '30';
export const chartTypeSelector = (state: RootState) =>
  preferenceOf(state, 'graphicTypes')[0] ?? CHART_TYPE.candles;

/** 1 light, 0 night. */
export const chartThemeSelector = (state: RootState) =>
  themeChartSelector(state)[accountIdSelector(state)] === 1 ? 1 : 0;

export const isOneClickSelector = (state: RootState) =>
  state.generalReducer.one_click_trade_overhaul.isActive;
