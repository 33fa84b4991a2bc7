import type { ReactNode } from 'react';
import { Sheet } from './Sheet';
import { VariantButton } from '../buttons/VariantButton';

interface HelpSheetProps {
  visible: boolean;
  /** What a screen reader calls it. */
  name: string;
  onClose: () => void;
  children: ReactNode;
}

/** An explanation, and a button to say that it was understood. */
export const HelpSheet = (sheet: HelpSheetProps) => (
  <Sheet {...sheet} bar={<VariantButton noGradient label="Mengerti" onPress={sheet.onClose} />} />
);
