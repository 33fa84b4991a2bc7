import { AdjustableInput, type AdjustableInputProps } from '../inputs/AdjustableInput';
import { toNumber } from './prices';
import { lotError, lotStep, microLotStep, typeLot, useLotUnit } from './lots';

interface LotInputProps extends Omit<AdjustableInputProps, 'minimumValue'> {
  /** Steps by whole lots, even if the account trades tenths. One that trades hundredths ignores this. */
  isWhole?: boolean;
}

/** An input for a lot, with steps that suit the active account. */
export const LotInput = ({ isWhole, ...props }: LotInputProps) => {
  const lotUnit = useLotUnit();
  const size = isWhole || lotUnit === 1 ? 1 : 0.1;
  const isMicro = lotUnit === 0.01;
  return (
    <AdjustableInput
      prefix="Lot"
      error={lotError(toNumber(props.value) || 0, lotUnit)}
      {...props}
      minimumValue={isMicro ? 0.01 : size}
      step={isMicro ? microLotStep : lotStep(size)}
      onType={(typed, previous) => typeLot(typed, previous, lotUnit)}
    />
  );
};
