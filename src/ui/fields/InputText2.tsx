import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { IconButton } from '../buttons/IconButton';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { TextButton } from '../buttons/TextButton';
import { theme } from '../theme';
import { CaretInput, type CaretInputProps } from './CaretInput';
import { Field, type FieldProps } from './Field';
import { PLACEHOLDER, useTextStyles } from './textStyles';

export interface InputText2Props extends FieldProps, Omit<CaretInputProps, 'value' | 'style'> {
  value?: string | number | null;
  /** Taller, for several lines. */
  textArea?: boolean;
  textStyle?: StyleProp<TextStyle>;
  isTextGreen?: boolean;
  /** Shown before the text, such as a currency. */
  type?: string;
  typeColor?: 'mainColor' | 'red1';
  /** Fills the left end of the box. */
  renderPrefix?: () => ReactNode;
  /** Fills the right end of the box, instead of the link or the eye. */
  renderRight?: () => ReactNode;
  /** Shows the "GENERATE" link. */
  generate?: boolean;
  generateLink?: () => void;
  /** The eye that shows and hides a password. */
  showPassword?: boolean;
}

/** The text field of every form. Other props go to the `TextInput`. */
export const InputText2 = ({
  label,
  isRequired,
  error,
  disabled,
  rootStyle,
  boxStyle,
  fieldRef,
  renderBelow,
  value,
  textArea,
  textStyle,
  isTextGreen,
  type,
  typeColor = 'mainColor',
  renderPrefix,
  renderRight,
  generate,
  generateLink,
  showPassword,
  secureTextEntry = false,
  ...input
}: InputText2Props) => {
  const styles = useStyles();
  const texts = useTextStyles();
  const [isHidden, setHidden] = useState(secureTextEntry);
  const hasError = !!error?.length;

  const renderRightContent = () => {
    if (renderRight) return renderRight();
    if (generate) return <TextButton label="GENERATE" onPress={() => generateLink?.()} />;
    return (
      showPassword && (
        <IconButton
          icon={isHidden ? 'eye-off' : 'eye'}
          name={isHidden ? 'Tampilkan' : 'Sembunyikan'}
          color={hasError ? theme.red1 : theme.grey1}
          onPress={() => setHidden(!isHidden)}
        />
      )
    );
  };

  return (
    <Field
      label={label}
      isRequired={isRequired}
      error={error}
      disabled={disabled}
      rootStyle={rootStyle}
      fieldRef={fieldRef}
      renderBelow={renderBelow}
      opensKeyboard
      boxStyle={[textArea && styles.area, boxStyle]}
    >
      {renderPrefix && <View style={styles.prefix}>{renderPrefix()}</View>}
      {!!type && (
        <Label medium color={typeColor} style={styles.type}>
          {type}
        </Label>
      )}
      <CaretInput
        aria-label={label || input.placeholder || input.testID}
        placeholderTextColor={PLACEHOLDER}
        // Some keyboards and browsers send autocorrected text to their vendor.
        autoCorrect={!secureTextEntry}
        {...input}
        value={value?.toString()}
        editable={!disabled}
        multiline={textArea}
        secureTextEntry={isHidden}
        style={[
          texts.text,
          styles.input,
          textArea && styles.lines,
          isTextGreen && texts.green,
          hasError && texts.error,
          textStyle,
        ]}
      />
      <View style={styles.right}>{renderRightContent()}</View>
    </Field>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  area: { height: nz(80), alignItems: 'flex-start' },
  prefix: {
    height: '100%',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: wp(9),
    borderBottomLeftRadius: wp(9),
  },
  type: { marginLeft: wp(16) },
  input: {
    alignSelf: 'stretch',
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: wp(16),
    outlineWidth: 0,
  },
  lines: { paddingVertical: wp(14), textAlignVertical: 'top' },
  right: { paddingRight: wp(14) },
}));
