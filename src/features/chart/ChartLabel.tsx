import type { ComponentProps } from 'react';
import { Label } from '@/ui/Label';
import { type Tone, usePalette } from './palette';

type ChartLabelProps = Omit<ComponentProps<typeof Label>, 'color'> & { tone?: Tone };

/** A `Label` in the colours of the chart's theme. */
export const ChartLabel = ({ tone = 'label', style, ...label }: ChartLabelProps) => (
  <Label {...label} style={[{ color: usePalette()[tone] }, style]} />
);
