import { StyleSheet, Text } from 'react-native';
import { keyProps } from '@/platform/desktop';
import { theme } from './theme';

/** Some words of a text that lead somewhere. */
export const TextLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Text role="link" tabIndex={0} onPress={onPress} {...keyProps({ Enter: onPress })} style={styles.link}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ link: { fontFamily: 'Gotham-Bold', color: theme.mainColor } });
