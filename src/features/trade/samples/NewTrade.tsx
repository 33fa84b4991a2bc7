import { useState } from 'react';
import type { TradeOrder } from '@/model/market';
import { platformName } from '@/platform/device';
import { getIpAddress } from '@/platform/ipAddress';
import { orderAction } from '@/services/gateway';
import { useSubmit } from '@/services/hooks';
import { useOrderStore } from '@/services/live';
import { pop, useParams } from '@/services/navigation';
import { store } from '@/store';
import { showToast } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { Page } from '@/ui/page/Page';
import { AdjustableInput } from '../inputs/AdjustableInput';
import { lotStep } from '../shared/lots';
import { SampleLevels, SampleQuote } from './parts';

/** The older editor of a position's levels. Only its two steppers and its button have an effect. */
const NewTrade = () => {
  const { index = -1 } = useParams<'EditOrder'>();
  const listed = useOrderStore()?.orders[index];
  // The order is kept, since its index changes when another position opens or closes.
  const [order, setOrder] = useState(listed);
  if (listed && !order) setOrder(listed);
  const [isOn, onSwitch] = useState(true);
  const [basis, setBasis] = useState('Based on Price');
  const [sl, setSl] = useState(0);
  const [tp, setTp] = useState(0);
  const [submit, isBusy] = useSubmit(submitEditOrder, {
    successText: 'Berhasil Edit StopLoss / Take Profit',
    screen: 'TradeScreen',
    onDone: () => pop(),
  });

  const bar = (
    <Button
      label="PLACE ORDER NOW"
      isSubmitting={isBusy}
      onPress={() => order && void submit({ order, sl, tp })}
    />
  );
  return (
    <Page wide bar={bar}>
      <SampleQuote />
      <SampleLevels
        flag={{ isOn, onSwitch }}
        basis={basis}
        onBasis={setBasis}
        stopLoss={<Level name="Stop Loss" value={sl} onChange={setSl} />}
        takeProfit={<Level name="Take Profit" value={tp} onChange={setTp} />}
      />
    </Page>
  );
};

export default NewTrade;

const Level = ({
  name,
  value,
  onChange,
}: {
  name: string;
  value: number;
  onChange: (value: number) => void;
}) => (
  <AdjustableInput
    name={name}
    value={value}
    display={`lot : ${value.toFixed(1)}`}
    minimumValue={-1}
    step={lotStep(0.1)}
    onType={() => undefined}
    onValueChange={(next) =>
      Number(next) === value ? showToast('Jumlah lot tidak dapat kurang dari 0') : onChange(Number(next))
    }
  />
);

const submitEditOrder = async ({ order, sl, tp }: { order: TradeOrder; sl: number; tp: number }) =>
  orderAction({
    mode: '114',
    'data[0][login]': accountIdSelector(store.getState()),
    'data[0][ticket]': order.ticket,
    'data[0][symbol]': order.symbol,
    'data[0][sl]': sl,
    'data[0][tp]': tp,
    'data[0][password]': '',
    'data[0][comment]': '',
    'other_info[device_os]': platformName,
    'other_info[device_type]': 'mobile',
    'other_info[source]': 'Apps',
    'other_info[client_ip]': await getIpAddress(),
  });
