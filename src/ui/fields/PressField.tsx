import { Text } from 'react-native';
import { Icon, type IconName } from '../Icon';
import { Pressable } from '../Pressable';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { Field, type FieldProps } from './Field';
import { useTextStyles } from './textStyles';

interface PressFieldProps extends FieldProps {
  text?: string;
  /** Shown while there is no text. */
  placeholder: string;
  icon: IconName;
  /** Without it the field can't be pressed. */
  onPress?: () => void;
  testID?: string;
}

/** A field that opens a picker when pressed. */
export const PressField = ({ text, placeholder, icon, onPress, testID, ...frame }: PressFieldProps) => {
  const styles = useStyles();
  const texts = useTextStyles();
  const { tightTextScale } = useSizes();
  const hasError = !!frame.error?.length;
  const shown = text || placeholder;
  return (
    <Field {...frame}>
      <Pressable
        role="button"
        testID={testID}
        aria-label={frame.label ? `${frame.label}: ${shown}` : shown}
        disabled={!onPress}
        onPress={() => onPress?.()}
        style={styles.row}
      >
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={tightTextScale}
          style={[texts.text, !text && texts.placeholder, hasError && texts.error]}
        >
          {shown}
        </Text>
        <Icon name={icon} color={hasError ? theme.red1 : theme.black} />
      </Pressable>
    </Field>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingHorizontal: wp(16),
    outlineWidth: 0,
  },
}));
