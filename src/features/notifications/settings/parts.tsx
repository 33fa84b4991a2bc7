import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Switch } from '@/ui/fields/Switch';
import { Label } from '@/ui/Label';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

/** The skeleton of a switch, or a bar across a card. */
export const PushSettingLoading = ({ isSwitch = false }: { isSwitch?: boolean }) => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      <LoadingPlaceholder style={isSwitch ? styles.switch : styles.bar} />
    </LoadingPlaceholderContainer>
  );
};

interface SwitchRowProps {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  isHeading?: boolean;
  disabled?: boolean;
  /** Stands in place of the switch. */
  placeholder?: ReactNode;
}

export const SwitchRow = ({ label, isOn, onChange, isHeading, disabled, placeholder }: SwitchRowProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Label bold={isHeading} size={isHeading ? 14 : 12} color="dark1" style={styles.label}>
        {label}
      </Label>
      {placeholder || (
        <Switch name={label} value={isOn} forceValue={isOn} setValue={onChange} disabled={disabled} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  switch: { width: nz(46), height: nz(23), marginTop: 0 },
  bar: { width: '100%', marginTop: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(28) },
  label: { flex: 1 },
}));
