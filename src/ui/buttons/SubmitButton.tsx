import { Button, type ButtonProps } from './Button';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

interface SubmitButtonProps extends ButtonProps {
  /** The form is complete. Until then the button is grey and disabled. */
  isReady: boolean;
  dark?: boolean;
}

/** Sends a short form, once it is filled in. */
export const SubmitButton = ({ isReady, dark, ...button }: SubmitButtonProps) => {
  const styles = useStyles();
  if (isReady) return <Button {...button} />;
  return (
    <Button
      {...button}
      disabled
      noGradient
      style={dark ? styles.dark : styles.light}
      labelStyle={dark ? styles.darkLabel : styles.lightLabel}
    />
  );
};

const useStyles = createUseStyles(() => ({
  light: { backgroundColor: theme.inactive },
  lightLabel: { color: theme.textGrey },
  dark: { backgroundColor: theme.dark2 },
  darkLabel: { color: theme.tabTextColor },
}));
