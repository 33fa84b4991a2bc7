import { useState } from 'react';
import { showDialog } from '@/platform/input/dialog';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { PressField } from '@/ui/fields/PressField';
import { Page } from '@/ui/page/Page';
import { useHeader } from '@/ui/page/useHeader';
import { AdjustableInput } from '../inputs/AdjustableInput';
import { Alert } from '../shared/Alert3Angle';
import { Block, BlockTitle } from '../ticket/Block';
import { SampleLevels, SampleQuote } from './parts';

const NO_TITLE = { renderSection: () => null };

/** The layout of a ticket with sample values. It reads and sends nothing. */
const StaticTradeTicket = () => {
  const [isOn, onSwitch] = useState(true);
  useHeader(NO_TITLE);
  return (
    <Page wide bar={<Button label="TAEEEEE" />}>
      <SampleQuote />
      <Block>
        <BlockTitle title="Direction" />
        <ButtonRow>
          <Button label="Buy" />
          <Button label="Sell" />
        </ButtonRow>
        <Alert label="You'll get profits if the price move down" />
        <Fixed name="Quantity" label="Quantity" value={0.1} />
      </Block>
      <Block>
        <BlockTitle title="Set as Pending Order" isOn={isOn} onSwitch={onSwitch} />
        <Fixed name="Open Order On Price" label="Open Order On Price" value={1.4} />
        <PressField
          placeholder=""
          label="Expiration Date"
          text="Wed 2 Dec, 16:31"
          icon="calendar-days"
          onPress={() => showDialog('true', 'OK', () => {})}
        />
      </Block>
      <SampleLevels
        flag={{ isOn, onSwitch }}
        stopLoss={<Fixed name="Stop Loss" value={1.4} />}
        takeProfit={<Fixed name="Take Profit" value={1.3} />}
      />
    </Page>
  );
};

export default StaticTradeTicket;

const Fixed = (props: { name: string; label?: string; value: number }) => (
  <AdjustableInput
    {...props}
    prefix="Lot"
    step={(value) => value}
    onType={() => undefined}
    onValueChange={() => {}}
  />
);
