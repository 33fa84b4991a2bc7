import { useState, type Ref } from 'react';
import { TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { IconButton } from '../buttons/IconButton';
import { Label } from '../Label';
import { MAX_TEXT_SCALE } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';

interface SearchInputTextProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Shows the cross that asks the screen to clear the text. */
  removeInput?: boolean;
  onRemove?: () => void;
  /** The placeholder alone, for a box that leads to a search page. */
  isNoTyping?: boolean;
  isDark?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** The search box. Other props go to the `TextInput`. */
export const SearchInputText = ({
  removeInput,
  onRemove,
  isNoTyping,
  isDark,
  rootStyle,
  ...input
}: SearchInputTextProps) => {
  const styles = useStyles();
  const [isActive, setActive] = useState(false);
  const muted = isDark ? theme.tabTextColor : theme.SlTpText;
  return (
    <View
      onFocus={() => setActive(true)}
      onBlur={() => setActive(false)}
      style={[styles.box, isDark && styles.darkBox, rootStyle, isActive && styles.active]}
    >
      <Icon name="search" size={22} color={muted} />
      {isNoTyping ? (
        <Label medium color="SlTpText" style={styles.hint}>
          {input.placeholder}
        </Label>
      ) : (
        <TextInput
          role="searchbox"
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          aria-label={input.placeholder}
          {...input}
          placeholderTextColor={muted}
          style={[styles.input, isDark && styles.darkInput]}
        />
      )}
      {removeInput && input.value !== '' && (
        <IconButton icon="x" name="Hapus" size={14} color={muted} onPress={() => onRemove?.()} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    width: '100%',
    height: wp(50),
    paddingHorizontal: wp(14),
    borderRadius: wp(10),
    backgroundColor: theme.white,
  },
  active: { boxShadow: `0 0 0 1px ${theme.mainColor}` },
  darkBox: { backgroundColor: theme.dark1 },
  darkInput: { color: theme.white },
  hint: { flex: 1 },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    outlineWidth: 0,
    fontFamily: fonts.medium,
    fontSize: nz(12),
    color: theme.semiBlackLabel,
  },
}));
