import { TextButton } from '@/ui/buttons/TextButton';
import { Switch } from '@/ui/fields/Switch';
import type { IconName } from '@/ui/Icon';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { MenuCard } from '../parts/MenuItem';

interface ServerSwitchProps {
  icon: IconName;
  title: string;
  isLoading: boolean;
  /** Undefined when the server hasn't told it. */
  isOn?: boolean;
  onChange: (isOn: boolean) => void;
  onRetry: () => void;
}

/** A setting that the server keeps. It is shown only as the server has it, also after a lost reply. */
export const ServerSwitch = ({ icon, title, isLoading, isOn, onChange, onRetry }: ServerSwitchProps) => {
  const styles = useStyles();
  if (isLoading)
    return (
      <LoadingPlaceholderContainer>
        <LoadingPlaceholder style={styles.skeleton} />
      </LoadingPlaceholderContainer>
    );
  const isKnown = isOn !== undefined;
  return (
    <MenuCard icon={icon} title={title} description={isKnown ? undefined : 'Data belum dapat dimuat.'}>
      {isKnown ? (
        <Switch name={title} value={isOn} forceValue={isOn} setValue={onChange} />
      ) : (
        <TextButton label="Coba Lagi" onPress={onRetry} />
      )}
    </MenuCard>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  skeleton: { width: '100%', height: wp(56), marginTop: wp(12) },
}));
