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
  const [index, show] = useState(FORM_TAB);
  const [seenToken, setSeenToken] = useState(token);
  if (token !== seenToken) {
    setSeenToken(token);
    show(FORM_TAB);
  }
  const historyRequest = activeTabIndex && `${activeTabIndex} ${token}`;
  const [followed, setFollowed] = useState<typeof historyRequest>();
  const isHistoryDue = !!historyRequest && historyRequest !== followed;
  const showHistory = () => {
    show(HISTORY_TAB);
    setFollowed(historyRequest);
  };
  useTimeout(showHistory, isHistoryDue ? TAB_DELAY_MS : null, historyRequest);

  // As the form's key, it starts the form afresh whenever the user comes back to it.
  const [last, setLast] = useState({ index, formVisit: 0 });
  if (last.index !== index) setLast({ index, formVisit: last.formVisit + Number(index === FORM_TAB) });

  const trackOpening = useEffectEvent(() => trackMixpanelPage(tabs[FORM_TAB].page));
  useEffect(() => void trackOpening(), []);

  const onChoose = (next: number) => {
    const { page, screenView } = tabs[next]!;
    if (screenView) trackScreenView(screenView);
    trackMixpanelPage(page);
    show(next);
  };
  return { tabs, index, show, onChoose, isHistoryDue, formVisit: last.formVisit };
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
