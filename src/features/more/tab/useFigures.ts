import { useAccountSummaryStore } from '@/services/live';
import { useAppSelector } from '@/store';
import { activeAccountSelector } from '@/store/selectors';

type Figure =
  'balance' | 'equity' | 'margin' | 'margin_free' | 'margin_level' | 'credit' | 'profit' | 'winratio';

/** Reads the active account's figures. They don't update until the tab's tour is over. */
export const useFigures = () => {
  const isTourDone = useAppSelector(({ authorizationReducer }) =>
    authorizationReducer.completedTutorial.includes('ACCOUNT_INFO_TUTORIAL'),
  );
  const live = useAccountSummaryStore(!isTourDone);
  const account = useAppSelector(activeAccountSelector);
  return (name: Figure) => (live ? live[name] : Number(account[name]) || 0);
};
