import { useSelector } from 'react-redux';
import type { PriceTick } from '@/model/market';
import { SlTpLoopValue as quoteStep } from '@/pure/ticket';
import type { RootState } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { Stepper, type StepperProps } from './Stepper';
import { fixedStep, microLotStep, typeLot, typePrice } from './stepperRules';

/** The active account's smallest lot. */
export const useLotUnit = () =>
  useSelector((state: RootState) => Number(activeAccountSelector(state).lot ?? 0));

interface AdjustableInputProps extends StepperProps {
  /** "qty" for a lot; a price otherwise. */
  type?: 'qty';
  /** The size of a step. */
  calculateValue?: number;
}

/** Steps by a fixed size. */
export const AdjustableInput = ({ type, calculateValue = 0, ...props }: AdjustableInputProps) => {
  const lotUnit = useLotUnit();
  const isLot = type === 'qty';
  return (
    <Stepper
      {...props}
      step={fixedStep(calculateValue)}
      onType={(typed, previous) =>
        isLot ? typeLot(typed, previous, lotUnit) : typePrice(typed, Number(props.digit ?? 0))
      }
    />
  );
};

/** The lot of a micro-lot account: the step grows with the value. */
const MicroAdjustableInput = (props: StepperProps) => {
  const lotUnit = useLotUnit();
  return (
    <Stepper {...props} step={microLotStep} onType={(typed, previous) => typeLot(typed, previous, lotUnit)} />
  );
};

interface LotInputProps extends Omit<StepperProps, 'minimumValue'> {
  /** Steps by whole lots also where the account trades parts of one. */
  isWhole?: boolean;
}

/** The lot stepper that suits the active account: it starts at the smallest lot, and steps by it. */
export const LotInput = ({ isWhole, ...props }: LotInputProps) => {
  const lotUnit = useLotUnit();
  const step = isWhole || lotUnit === 1 ? 1 : 0.1;
  return lotUnit === 0.01 ? (
    <MicroAdjustableInput prefix="Lot" {...props} minimumValue={0.01} />
  ) : (
    <AdjustableInput prefix="Lot" {...props} type="qty" calculateValue={step} minimumValue={step} />
  );
};

/** An entry, a stop loss or a take profit, in steps of the quote. */
export const PriceInput = ({
  digit,
  poin_increment,
  ...props
}: StepperProps & Pick<PriceTick, 'digit' | 'poin_increment'>) => {
  const step = quoteStep(digit, poin_increment);
  return <AdjustableInput {...props} digit={digit} calculateValue={step} minimumValue={step} />;
};
