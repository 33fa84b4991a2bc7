import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { AccountTag } from '../AccountTag';
import { isLive, type ListEntry } from './menuItems';

/** The account's number and badges, on its card and over its menu. */
export const AccountTitle = ({ entry }: { entry: ListEntry }) => (
  <View style={useStyles().row}>
    <Label bold size={15} color="dark1">
      {entry.account}
    </Label>
    {isLive(entry) ? (
      <AccountTag label="Live" color="yellowLive" />
    ) : (
      <AccountTag label="Demo" color="greenDemo" />
    )}
    {isLive(entry) && !!entry.is_register_free_swap_program && (
      <AccountTag label="Free Swap" color="greenDemo" />
    )}
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
}));
