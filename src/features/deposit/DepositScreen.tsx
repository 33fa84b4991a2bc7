import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  FORM_TAB,
  HISTORY_TAB,
  type MoneyTab,
  MoneyTabs,
  useMoneyTabs,
} from '@/features/funds/shared/MoneyTabs';
import { trackScreenView } from '@/services/analytics';
import { useOnFocus } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store } from '@/store';
import { openTutorialScreen, setDepositTab } from '@/store/general';
import { IconButton } from '@/ui/buttons/IconButton';
import { theme } from '@/ui/theme';
import { hasDoneTutorial, PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { useHeader } from '@/ui/page/useHeader';
import DepositCreate from './DepositCreate';
import DepositHistory from './DepositHistory';

const TABS: [MoneyTab, MoneyTab] = [
  { key: 'create', title: 'Deposit Baru', page: 'Deposit Create', screenView: tracks.depositCreate },
  { key: 'history', title: 'Riwayat Deposit', page: 'Deposit History', screenView: tracks.depositHistory },
];

const GuideButton = () => (
  <View {...useLayoutElement(PAGE_ELEMENT.depositGuide)}>
    <IconButton
      icon="circle-question-mark"
      name="Cara Deposit"
      color={theme.white}
      onPress={() => navigate('howToDeposit')}
    />
  </View>
);
const HEADER = { renderRight: () => <GuideButton /> };

const openTour = () => {
  if (!hasDoneTutorial('DEPOSIT_TOUR')) store.dispatch(openTutorialScreen('DEPOSIT_TOUR'));
  else if (!hasDoneTutorial('E_WALLET_TOUR')) store.dispatch(openTutorialScreen('DEPOSIT_TOUR', false, true));
};

export default function DepositScreen() {
  const { initialAccount, activeTabIndex, pageToken } = useParams<'DepositScreen'>();
  const tabs = useMoneyTabs(TABS, activeTabIndex, pageToken);
  const { index, show } = tabs;
  const [historyVersion, setHistoryVersion] = useState(0);

  useHeader(HEADER);
  useOnFocus(() => trackScreenView(index === FORM_TAB ? tracks.depositCreate : tracks.depositHistory));
  useEffect(() => {
    const showFreshHistory = () => {
      show(HISTORY_TAB);
      setHistoryVersion((version) => version + 1);
    };
    store.dispatch(setDepositTab(showFreshHistory));
  }, [show]);

  return (
    <MoneyTabs
      key={pageToken}
      {...tabs}
      element={PAGE_ELEMENT.depositTabs}
      // The tour points at the form. It opens once that has loaded, but not just before the history shows.
      form={
        <DepositCreate initialAccount={initialAccount} onShown={tabs.isHistoryDue ? undefined : openTour} />
      }
      history={<DepositHistory key={historyVersion} onDeposit={() => show(FORM_TAB)} />}
    />
  );
}
