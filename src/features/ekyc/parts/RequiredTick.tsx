import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FieldError } from '@/ui/fields/FieldError';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** A checkbox whose row is underlined in red while it has an error. */
export const RequiredTick = ({ error, ...checkbox }: ComponentProps<typeof Checkbox>) => {
  const styles = useStyles();
  return (
    <View>
      <Checkbox {...checkbox} rootStyle={[styles.row, !!error && styles.missing]} />
      <FieldError error={error} />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { marginTop: wp(12), paddingBottom: wp(6), borderBottomWidth: 1, borderColor: theme.fullTransparent },
  missing: { borderColor: theme.red1 },
}));
