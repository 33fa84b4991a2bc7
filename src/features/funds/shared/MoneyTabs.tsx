import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { useTimeout } from '@/services/hooks';
import { createUseStyles } from '@/ui/styles';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { theme } from '@/ui/theme';

export const FORM_TAB = 0;
export const HISTORY_TAB = 1;

/** Lets the page slide in before the tab changes. */
const TAB_DELAY_MS = 500;

export interface MoneyTab {
  key: string;
  title: string;
  /** The Mixpanel page. */
  page: string;
  screenView?: string;
}

/**
 * The state of `MoneyTabs`. It follows the route's parameters: a new `token` shows the form, and a non-zero
 * `activeTabIndex` the history a moment later.
 */
export const useMoneyTabs = (tabs: [MoneyTab, MoneyTab], activeTabIndex?: number, token?: string) => {
  // `formVisit`, as the form's key, starts the form afresh whenever the user comes back to it.
  const [state, setState] = useState({ index: FORM_TAB, formVisit: 0, token, hasShownHistory: false });
  const show = (index: number, changes?: Partial<typeof state>) =>
    setState((former) => {
      const isReturn = index === FORM_TAB && former.index !== FORM_TAB;
      return { ...former, ...changes, index, formVisit: former.formVisit + Number(isReturn) };
    });

  if (token !== state.token) show(FORM_TAB, { token, hasShownHistory: false });
  const isHistoryDue = !!activeTabIndex && !state.hasShownHistory;
  useTimeout(() => show(HISTORY_TAB, { hasShownHistory: true }), isHistoryDue ? TAB_DELAY_MS : null, token);

  const trackOpening = useEffectEvent(() => trackMixpanelPage(tabs[FORM_TAB].page));
  useEffect(() => void trackOpening(), []);

  const onChoose = (next: number) => {
    const { page, screenView } = tabs[next]!;
    if (screenView) trackScreenView(screenView);
    trackMixpanelPage(page);
    show(next);
  };
  const { index, formVisit } = state;
  return { tabs, index, show, onChoose, isHistoryDue, formVisit };
};

interface MoneyTabsProps extends ReturnType<typeof useMoneyTabs> {
  /** Registers the tab bar for the tours. */
  element?: string;
  form: ReactNode;
  history: ReactNode;
}

/** A request's form beside its history: `<MoneyTabs {...useMoneyTabs(…)} form history />`. */
export const MoneyTabs = ({ tabs, index, onChoose, element, form, history }: MoneyTabsProps) => (
  <View style={useStyles().page}>
    <TopTabView
      element={element}
      availableRoutes={tabs}
      controlIndex={index}
      indexChangeCallback={onChoose}
      renderScene={({ route }) => (route.key === tabs[FORM_TAB].key ? form : history)}
    />
  </View>
);

const useStyles = createUseStyles(() => ({ page: { flex: 1, backgroundColor: theme.lightGrey1 } }));
