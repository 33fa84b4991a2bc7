import { View } from 'react-native';
import { makeid } from '@/pure/ids';
import { navigate, useParams } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { clearOpenOrder } from '@/store/general';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { successTitle } from '../sending/sendWithResultPage';
import { Success, useResult } from './ResultPage';
import { Waiting } from './Waiting';

/** Waits for a new order, shows it, and leads to its list. */
const SuksesOpenOrder = () => {
  const styles = useStyles();
  const { symbolUri, type, mode, submissionId } = useParams<'SuksesOpenOrder'>();
  const record = useAppSelector(({ generalReducer }) => generalReducer.openOrder);
  const order = useResult(record.profit ? record : undefined, submissionId, (placed) => {
    const list =
      type === 'pending' ? { activeTab: 1, pendingInject: placed } : { activeTab: 0, orderInject: placed };
    navigate('Order', { ...list, refreshId: makeid(12) });
    store.dispatch(clearOpenOrder());
  });
  if (!order) return <Waiting />;

  const color = mode === 'sell' ? 'red1' : 'blue1';
  return (
    <Success symbol={symbolUri} tickets={[order.ticket]} title={successTitle('open')} pointsToOrders>
      <View style={styles.pill}>
        <Label bold size={16} color={color}>
          <Label bold color={color}>
            {mode === 'sell' ? 'Sell' : 'Buy'}
          </Label>
          {` ${order.volume} Lot`}
        </Label>
      </View>
    </Success>
  );
};

export default SuksesOpenOrder;

const useStyles = createUseStyles(({ wp }) => ({
  pill: {
    paddingVertical: wp(6),
    paddingHorizontal: wp(20),
    borderRadius: wp(20),
    backgroundColor: theme.white,
  },
}));
