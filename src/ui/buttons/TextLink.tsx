import { StyleSheet, Text } from 'react-native';
import { keyProps } from '@/platform/input/desktop';
import { fonts, theme, type ThemeColor } from '../theme';

interface TextLinkProps {
  children: string;
  onPress: () => void;
  color?: ThemeColor;
}

/** A link inside a `Label`, whose size it inherits. */
export const TextLink = ({ children, onPress, color = 'mainColor' }: TextLinkProps) => (
  <Text
    role="link"
    tabIndex={0}
    onPress={onPress}
    {...keyProps({ Enter: onPress })}
    style={[styles.link, { color: theme[color] }]}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({ link: { fontFamily: fonts.bold } });
