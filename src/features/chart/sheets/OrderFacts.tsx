import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { capitalizeFirstLetterString } from '@/pure/texts';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { ChartLabel } from '../ChartLabel';
import { type Tone, usePalette } from '../palette';

/** As in "Buy Limit". */
export const commandText = ({ cmd }: TradeOrder) => cmd.split(' ').map(capitalizeFirstLetterString).join(' ');

export const Figure = ({
  label,
  tone = 'text',
  children,
}: {
  label: string;
  tone?: Tone;
  children: string;
}) => (
  <View>
    <ChartLabel tight size={11} tone="muted">
      {label}
    </ChartLabel>
    <ChartLabel medium tabular size={13} tone={tone}>
      {children}
    </ChartLabel>
  </View>
);

/** Warns before a change to an order that an expert advisor placed. */
export const EaNotice = ({ order, verb }: { order: TradeOrder; verb: 'ubah' | 'tutup' | 'hapus' }) => {
  const { isDark } = usePalette();
  return (
    Number(order.reason) === 1 && (
      <EaUploaderInfo
        theme={isDark ? 'dark' : 'light'}
        text={`Order berdasarkan EA, apakah Anda ingin ${verb}?`}
      />
    )
  );
};
