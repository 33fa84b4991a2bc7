import { SelectHeader } from '@/features/markets/shared/SelectHeader';
import { useProduct } from '@/features/markets/shared/useProduct';
import type { TradeScreenParams } from '@/model/trade';
import { navigate } from '@/services/navigation';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useHeader } from '@/ui/page/useHeader';

export const useTicketHeader = ({
  symbolId,
  status,
  type,
  signal_id,
  isDisabledEditSymbol,
}: TradeScreenParams) => {
  const label = useProduct(symbolId)?.label ?? symbolId;
  useHeader(
    status || type
      ? {
          title: `${status ? 'Signal' : 'Ubah Order'} (${label})`,
          renderSection: undefined,
          renderRight: undefined,
        }
      : {
          renderSection: () => (
            <SelectHeader trade symbolId={symbolId} isDisabledEditSymbol={isDisabledEditSymbol} />
          ),
          renderRight: () => !signal_id && <ChartLink symbolId={symbolId} />,
        },
  );
};

const ChartLink = ({ symbolId }: { symbolId: string }) => (
  <Pressable
    role="button"
    hitSlop={12}
    onPress={() => navigate('chartScreen', { symbolId })}
    style={useStyles().link}
  >
    <Icon name="chart-candlestick" size={16} color={theme.white} />
    <Label medium color="white">
      Grafik
    </Label>
  </Pressable>
);

const useStyles = createUseStyles(({ wp }) => ({
  link: { flexDirection: 'row', alignItems: 'center', gap: wp(4), height: wp(20), marginRight: wp(6) },
}));
