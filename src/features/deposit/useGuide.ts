import { getConfig } from '@/services/api/content';
import { useLoad } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { accountIdSelector } from '@/store/selectors';

const loadGuide = (account: string) => getConfig({ type: 'how_to_deposit', account });

/** The server's deposit instructions for a trading account; for the active one by default. */
export const useGuide = (account?: string) => {
  const active = useAppSelector(accountIdSelector);
  const load = useLoad(loadGuide, account || String(active ?? ''));
  return { ...load, data: load.data?.how_to_deposit };
};
