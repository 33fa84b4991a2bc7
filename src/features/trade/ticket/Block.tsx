import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Switch } from '@/ui/fields/Switch';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** One of the white bands that a ticket is made of. */
export const Block = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().block}>{children}</View>
);

interface BlockTitleProps {
  title: string;
  /** With `onSwitch`, a switch stands at the right. */
  isOn?: boolean;
  onSwitch?: (isOn: boolean) => void;
  isMinor?: boolean;
}

export const BlockTitle = ({ title, isOn, onSwitch, isMinor }: BlockTitleProps) => (
  <View style={useStyles().title}>
    <Label role="heading" bold={!isMinor} medium size={isMinor ? 12 : 13} color={isMinor ? 'dark2' : 'dark1'}>
      {title}
    </Label>
    {onSwitch && <Switch name={title} value={isOn} forceValue={isOn} setValue={onSwitch} />}
  </View>
);

const useStyles = createUseStyles(({ nz, wp }) => ({
  block: {
    gap: nz(10),
    marginTop: nz(8),
    paddingVertical: nz(14),
    paddingHorizontal: wp(20),
    backgroundColor: theme.white,
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
