import { makeid } from '@/pure/ids';
import { readAmount } from '@/pure/money';
import { navigate, useParams } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { clearCloseOrderProfit, setReviewTimes } from '@/store/general';
import { activeAccountSelector } from '@/store/selectors';
import { successTitle } from '../sending/sendWithResultPage';
import { Success, useResult } from './ResultPage';
import { Waiting } from './Waiting';

const REVIEW_INTERVAL_MS = 15 * 86_400_000;

/** Waits for a close, a deletion or an edit, shows it, and leads to the list that has the order now. */
const SuksesCloseOrder = () => {
  const { symbolUri, type, ticket, opposite_ticket, submissionId } = useParams<'SuksesCloseOrder'>();
  const record = useAppSelector(({ generalReducer }) => generalReducer.closeOrderProfit);
  const result = useResult(record.type ? record : undefined, submissionId, ({ profit }) => {
    store.dispatch(clearCloseOrderProfit());
    if (type === 'close' && readAmount(profit) > 0 && isReviewDue()) {
      store.dispatch(setReviewTimes());
      return navigate('ReviewScreen');
    }
    navigate('Order', {
      activeTab: type === 'edit' ? 0 : type === 'edit-pending' ? 1 : 2,
      refreshId: makeid(12),
    });
  });
  if (!result) return <Waiting />;

  return (
    <Success
      symbol={symbolUri}
      tickets={[ticket, opposite_ticket]}
      title={successTitle(result.type)}
      pointsToOrders={result.type !== 'close-by' && result.type !== 'cancel'}
    />
  );
};

export default SuksesCloseOrder;

const isReviewDue = () => {
  const state = store.getState();
  const { review_date } = state.generalReducer.reviewTimes;
  if (activeAccountSelector(state).is_demo_account) return false;
  return !review_date || Math.abs(Date.now() - new Date(review_date).getTime()) > REVIEW_INTERVAL_MS;
};
