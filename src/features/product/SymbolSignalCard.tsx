import type { TradingSignal } from '@/model/signals';
import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { hasDoneTutorial } from '@/ui/tours';
import { SignalCard } from '@/features/signals/shared/SignalCard';

/** Shows how an order is changed on the chart. */
const TOUR = 'EDIT_CHART_TUTORIAL_SIGNAL';

interface SymbolSignalCardProps {
  item: TradingSignal;
  overview?: boolean;
  /** Takes the user to the chart, where the order is prepared. */
  onExecute: () => void;
}

/** A signal that can be executed. */
export const SymbolSignalCard = ({ onExecute, ...card }: SymbolSignalCardProps) => {
  const execute = () => {
    onExecute();
    if (!hasDoneTutorial(TOUR)) store.dispatch(openTutorialScreen(TOUR));
  };
  return <SignalCard {...card} executes onPress={execute} />;
};
