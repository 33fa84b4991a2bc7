import { View } from 'react-native';
import { toDisplay } from '@/pure/money';
import { translate, type TextKey } from '@/texts';
import { AccountProgress } from '@/ui/AccountProgress';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import type { ThemeColor } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { MenuContainer } from './MenuContainer';
import { useFigures } from './useFigures';

const percent = (value: number) => toDisplay(value, '', '%');

export const AccountSummary = () => {
  const styles = useStyles();
  const read = useFigures();
  const profit = read('profit');
  const winRatio = read('winratio');
  return (
    <MenuContainer title={translate('account_summary')} layoutName={PAGE_ELEMENT.accountSummary}>
      <View style={styles.row}>
        <Cell label="margin" value={toDisplay(read('margin'))} />
        <Cell label="free_margin" value={toDisplay(read('margin_free'))} />
        <Cell label="margin_level" value={percent(read('margin_level'))} isLast />
      </View>
      <View style={styles.row}>
        <Cell label="credits" value={toDisplay(read('credit'))} />
        <Cell
          label="total_pl"
          value={toDisplay(Math.abs(profit), profit < 0 ? '-$' : '$')}
          color={!profit ? 'textGrey' : profit > 0 ? 'blue1' : 'red1'}
        />
        <View style={styles.last}>
          <Label size={10} color="textGrey">
            {translate('win_trades')}{' '}
            <Label bold size={10} color={winRatio > 49 ? 'blue1' : 'red1'}>
              {percent(winRatio)}
            </Label>
          </Label>
          <AccountProgress value={winRatio / 100 || 0} color1="red1" color2="blue1" rootStyle={styles.bar} />
        </View>
      </View>
    </MenuContainer>
  );
};

interface CellProps {
  label: TextKey;
  value: string;
  color?: ThemeColor;
  isLast?: boolean;
}

const Cell = ({ label, value, color = 'dark1', isLast }: CellProps) => {
  const styles = useStyles();
  return (
    <View style={isLast ? styles.last : styles.cell}>
      <Label size={10} color="textGrey">
        {translate(label)}
      </Label>
      <Label bold tabular size={value.length > 12 ? 10 : 12} line={18} color={color}>
        {value}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', paddingVertical: wp(8) },
  cell: { flex: 1 },
  last: { flex: 1.15 },
  bar: { marginTop: wp(4) },
}));
