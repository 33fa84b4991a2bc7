import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { PriceTick } from '@/model/market';
import type { TradeScreenParams } from '@/model/trade';
import { platformName } from '@/platform/device';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { refreshQuote, useHasPrice, useQuote } from '@/services/live';
import { useOnFocus } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store, useAppSelector } from '@/store';
import { closeGrafikOrder, openGrafikOrder, openTutorialScreen } from '@/store/general';
import { productFinder } from '@/store/productFinder';
import { accountIdSelector, activeAccountSelector, tradeableSymbolSelector } from '@/store/selectors';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { MoveGuard } from '@/ui/TapGuard';
import { theme } from '@/ui/theme';
import { hasDoneTutorial, PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { differsFrom, isComplete } from '../shared/draft';
import { useSingleOrder } from '../shared/useSingleOrder';
import { DirectionBlock } from './DirectionBlock';
import { LevelBlock } from './LevelBlock';
import { PendingBlock } from './PendingBlock';
import { PriceHeader } from './PriceHeader';
import { RangeBlock } from './RangeBlock';
import { ChartToggle, TicketChart } from './TicketChart';
import { type DraftChange, firstEntry, fitToQuote, ticketDraft, toRequest } from './ticketDraft';
import { useCalculating } from './useCalculating';
import { useTicketHeader } from './useTicketHeader';

/** The order ticket. Another product, order or account starts a fresh one. */
const TradeScreen = () => {
  const given = useParams<'tradeScreen'>();
  const symbolId = useAppSelector((state) => given.symbolId ?? tradeableSymbolSelector(state)[0] ?? '');
  const login = useAppSelector(accountIdSelector);
  const params = { ...given, symbolId };
  useTicketHeader(params);
  return <Ticket key={[login, symbolId, params.ticket, params.signal_id].join()} params={params} />;
};

export default TradeScreen;

const Ticket = ({ params }: { params: TradeScreenParams }) => {
  const styles = useStyles();
  const { symbolId, type } = params;
  const live = useQuote(symbolId);
  const hasPrice = useHasPrice(symbolId) && !!live?.bid;
  // While no price can be read, the fields use the last one.
  const [last, setLast] = useState<PriceTick>();
  const quote = live?.bid ? live : last;
  const [saved] = useState(() => ticketDraft(params, store.getState()));
  const [draft, setDraft] = useState(saved);
  if (quote !== last) setLast(quote);
  if (quote && !last) setDraft(fitToQuote(draft, quote));
  const change: DraftChange = (fields) => setDraft((current) => ({ ...current, ...fields }));
  const [isRecalculating, startRecalculating] = useCalculating(3000);
  const { sending, sendOnce } = useSingleOrder();

  const scroll = useRef<ScrollView>(null);
  const isChartOpen = useAppSelector(({ generalReducer }) => generalReducer.grafikOrder.visible);
  // On Android the page would take the drags that are meant for the chart.
  const [isChartTouched, setChartTouched] = useState(false);

  const onOpen = useEffectEvent(() => open(params));
  useEffect(() => onOpen(), []);
  useOnFocus(() => void (symbolId && refreshQuote(symbolId)));

  const switchPending = (isPending: boolean) => {
    change({ isPending, entry: firstEntry(isPending, params, quote) });
    startRecalculating();
  };
  const send = () => {
    const account = activeAccountSelector(store.getState());
    if (quote) sendOnce(toRequest(draft, params, quote, account), type ? undefined : params.executeCallback);
  };

  const canSend = isComplete(draft) && (!type || differsFrom(draft, saved));
  const bar = (
    <SubmitButton
      label={type ? 'UBAH ORDER' : draft.isPending ? 'Place Pending Order' : 'ORDER SEKARANG'}
      isReady={hasPrice && !sending && canSend}
      isSubmitting={!!sending}
      loadingFontColor="metagroup"
      onPress={send}
    />
  );
  const shared = { params, draft, change };
  const pricesElement = useLayoutElement(PAGE_ELEMENT.tradePrices);
  const directionElement = useLayoutElement(PAGE_ELEMENT.tradeDirection);

  return (
    <View style={styles.screen}>
      <View {...pricesElement}>
        <PriceHeader {...live} ask={live?.ask || params.ask_params} />
      </View>
      {params.reason === '1' && <EaUploaderInfo text="Order berdasarkan EA, apakah Anda ingin merubah?" />}
      <Page
        wide
        ref={scroll}
        bar={bar}
        showsVerticalScrollIndicator={false}
        scrollEnabled={!(isChartTouched && platformName === 'android')}
      >
        {!type && (
          <View {...directionElement}>
            <DirectionBlock {...shared} />
            {/* Hiding the pending order's fields can move the quantity under the finger. */}
            <MoveGuard value={draft.isPending} />
          </View>
        )}
        {type !== 'edit-order' && (
          <PendingBlock {...shared} saved={saved} quote={quote} onSwitch={switchPending} />
        )}
        {type && <TicketChart params={params} draft={draft} onTouch={setChartTouched} />}
        <RangeBlock
          symbol={symbolId}
          quote={quote}
          isOpen={!!draft.isAdrOpen}
          onToggle={() => change({ isAdrOpen: !draft.isAdrOpen })}
        />
        {!!quote?.ask && <LevelBlock kind="tp" {...shared} quote={quote} isRecalculating={isRecalculating} />}
        {!!quote?.ask && <LevelBlock kind="sl" {...shared} quote={quote} isRecalculating={isRecalculating} />}
        {!type && isChartOpen && (
          <TicketChart
            params={params}
            draft={draft}
            onTouch={setChartTouched}
            onLoad={() => scroll.current?.scrollToEnd()}
          />
        )}
        {!type && (
          <ChartToggle
            isOpen={isChartOpen}
            onPress={() => store.dispatch(isChartOpen ? closeGrafikOrder() : openGrafikOrder())}
          />
        )}
      </Page>
    </View>
  );
};

const PAGE_NAMES = { 'edit-order': 'Order Edit', 'edit-order-pending': 'Order Pending Edit' };

const open = ({ symbolId, type, status }: TradeScreenParams) => {
  const product = productFinder(symbolId);
  trackMixpanelPage(type ? PAGE_NAMES[type] : 'Trade New', {
    'Product Category': product?.type,
    'Product Name': product?.product,
  });
  if (!type) trackScreenView(status ? tracks.tradeSignal : tracks.tradeDefault);
  else if (type === 'edit-order' && !status) trackScreenView(tracks.tradeEdit);
  if (!type && !status && !hasDoneTutorial('TRADE_TOUR')) store.dispatch(openTutorialScreen('TRADE_TOUR'));
};

const useStyles = createUseStyles(() => ({
  screen: { flex: 1, backgroundColor: theme.white },
}));
