import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { accountDemoList, getLiveList } from '@/services/api/accounts';
import { useInFront, useLoad, useReloadOnMessage, useTimeout } from '@/services/hooks';
import { store, useAppSelector } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { closeErrorAlert } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { hasDoneTutorial } from '@/ui/tours';
import { NimboNotice } from '../NimboNotice';
import { onListOutdated } from '../outdatedList';
import { DemoAccountCard, ListAccountLoading, LiveAccountCard } from './AccountCards';
import type { ListEntry } from './menuItems';
import { PortalAccountList } from './PortalAccountList';

const TOUR_DELAY_MS = 3000;

/** Every trading account of the client, each with its menu. */
const AccountList = () => {
  const styles = useStyles();
  const { live_accounts } = useAppSelector(userSelector);
  const live = useLoad(getLiveList, undefined, { perAccount: false });
  const demo = useLoad(accountDemoList, undefined, { perAccount: false });
  const [opened, setOpened] = useState<ListEntry>();
  const canTour = useInFront() && !opened && !!live.data?.length;

  useEffect(() => closeErrorAlert(), []);
  const [reloadLive, reloadDemo] = [live.reload, demo.reload];
  useEffect(() => {
    const stops = [reloadLive, reloadDemo].map(onListOutdated);
    return () => stops.forEach((stop) => stop());
  }, [reloadLive, reloadDemo]);
  // The broker decides later on a request to reactivate an account, and sends a message then.
  useReloadOnMessage(live);
  useTimeout(startTour, canTour ? TOUR_DELAY_MS : null);

  const isEmpty = [live, demo].every(({ state, data }) => state === 'ready' && !data?.length);
  const reload = () => [live, demo].forEach((list) => list.reload());

  return (
    <Page>
      <View style={styles.cards}>
        <NimboNotice accounts={live_accounts} />
        {live.state === 'failed' && demo.state === 'failed' ? (
          <LoadFailed onRetry={reload} />
        ) : (
          <>
            {live.state === 'loading' && !live.data && <ListAccountLoading />}
            {live.state === 'failed' && <NotLoaded onRetry={live.reload} />}
            {live.data?.map((entry, index) => (
              <LiveAccountCard key={entry.id} entry={entry} isFirst={index === 0} onMenu={setOpened} />
            ))}
            {demo.state === 'loading' && !demo.data && <BaseLoader loaderRoot={styles.loader} />}
            {demo.state === 'failed' && <NotLoaded onRetry={demo.reload} />}
            {demo.data?.map((entry) => (
              <DemoAccountCard key={entry.demo_id} entry={entry} onMenu={setOpened} />
            ))}
          </>
        )}
        {isEmpty && <NoResultContent image="gatewayWaiting" title="Belum Ada Akun" />}
      </View>
      <PortalAccountList
        entry={opened}
        isRegisterFreeSwap={!!live.reply?.is_person_register_free_swap_program}
        onClose={() => setOpened(undefined)}
      />
    </Page>
  );
};

export default AccountList;

const startTour = () => {
  if (!hasDoneTutorial('ACCOUNT_LIST_TOUR')) store.dispatch(openTutorialScreen('ACCOUNT_LIST_TOUR'));
};

const useStyles = createUseStyles(({ wp }) => ({
  cards: { gap: wp(14), paddingTop: wp(16) },
  loader: { minHeight: wp(100) },
}));
