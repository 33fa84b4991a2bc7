import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useHomeSignals } from '@/features/signals/shared/useHomeSignals';
import { getContentCard } from '@/services/analytics';
import { getBannerData, getBreakingNewsData } from '@/services/api/content';
import { getPromoProgress } from '@/services/api/rewards';
import { navigateMetaAccessCheck } from '@/services/guards';
import { useDidUpdateEffect, useLoad, useOnFocus, useRetry, useTimeout } from '@/services/hooks';
import { getDisclaimerData, sessionScope } from '@/services/session';
import { fetchNotificationData, getListData } from '@/services/session/user/refresh';
import { useAppSelector } from '@/store';
import { accountIdSelector, brazeProTipsSelector, brazeTrIdSelector } from '@/store/selectors';
import { retrieveCompetitionDatas } from './competition/retrieveCompetitionDatas';
import {
  getAccountVariant,
  getQobEligibleStatus,
  getQobProgressData,
  getSubStatusData,
  handleCheckPopUp,
  refreshStoredProfile,
} from './loads';

/** The longest that the sections wait for one another. */
const FIRST_LOAD_MS = 2000;
/** Requests without a reply are repeated after the first delay, which then doubles up to the second. */
const RETRY_MS = [5000, 80_000] as const;
/** A request may take a minute, which is too long to show Home as loading. */
const MAX_WAIT_MS = 15_000;

/** Resolves when all loads have settled, or at the time-out. */
const settleWithin = (ms: number, loads: Promise<unknown>[]) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, ms);
    void Promise.allSettled(loads).then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Loads the hints for each account and client id, and after a switch of accounts on each return to Home. */
const useHints = (account: unknown) => {
  const clientId = useAppSelector(brazeTrIdSelector);
  const [running, setRunning] = useState(0);
  const hasSwitched = useRef(false);
  const load = async () => {
    setRunning((count) => count + 1);
    await settleWithin(MAX_WAIT_MS, [getSubStatusData()]);
    setRunning((count) => count - 1);
  };
  useOnFocus((isReturn) => {
    if (isReturn) void getContentCard();
    if (!isReturn || hasSwitched.current) void load();
  });
  useDidUpdateEffect(() => {
    hasSwitched.current = true;
    void load();
  }, [account]);
  useDidUpdateEffect(() => {
    if (clientId) void load();
  }, [clientId]);
  return { isLoading: running > 0, load };
};

/** Loads what `read` puts into the store, and retries it. `read` resolves with false when no reply came. */
const useStored = (read: () => Promise<boolean>) => {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const load = async () => {
    setState('loading');
    setState((await read()) ? 'ready' : 'failed');
  };
  useRetry({ state, refusal: undefined, reload: load }, ...RETRY_MS);
  return load;
};

/** Everything that Home's sections show, and its pull to refresh. */
export const useHomeData = () => {
  const account = useAppSelector(accountIdSelector);
  const account_mode = useAppSelector(getAccountVariant);
  const signals = useHomeSignals();
  const hints = useHints(account);
  const promo = useLoad(getPromoProgress, { account_mode, account: account ?? '' });
  const news = useLoad(getBreakingNewsData, undefined, { perAccount: false });
  const banners = useLoad(getBannerData, undefined, { perAccount: false });

  const loadCompetition = useStored(retrieveCompetitionDatas);
  const loadChallenge = useStored(getQobEligibleStatus);
  useDidUpdateEffect(() => void loadChallenge(), [account]);
  useRetry(promo, ...RETRY_MS);
  useRetry(news, ...RETRY_MS);
  useRetry(banners, ...RETRY_MS);

  const [hasCampaigns, setHasCampaigns] = useState(false);
  const begin = useEffectEvent(() => {
    void fetchNotificationData();
    void getListData();
    void Promise.all([loadCompetition(), loadChallenge()]).then(() => setHasCampaigns(true));
  });
  useEffect(() => begin(), []);

  // Sections that may be absent would push the others down as they arrive, so all appear together.
  const [isReady, setReady] = useState(false);
  const hasCards = useAppSelector((state) => Boolean(brazeProTipsSelector(state).underSignal));
  if (!isReady && hasCards && hasCampaigns && news.state !== 'loading' && promo.state !== 'loading')
    setReady(true);
  useTimeout(() => setReady(true), FIRST_LOAD_MS);

  const [isRefreshing, setRefreshing] = useState(false);
  const handleRefresh = async () => {
    const session = sessionScope.current();
    setRefreshing(true);
    signals.reload();
    promo.reload();
    for (const section of [news, banners]) if (section.state === 'failed') section.reload();
    void fetchNotificationData();
    void getListData();
    await settleWithin(MAX_WAIT_MS, [
      hints.load(),
      loadCompetition(),
      getQobProgressData(),
      refreshStoredProfile(),
      getDisclaimerData(),
    ]);
    setRefreshing(false);
    if (session.isOver()) return;
    navigateMetaAccessCheck();
    handleCheckPopUp();
  };

  return {
    signals,
    isLoadingHints: hints.isLoading,
    promo: promo.data,
    news: news.data,
    banners: banners.data,
    isReady,
    isRefreshing,
    handleRefresh,
  };
};
