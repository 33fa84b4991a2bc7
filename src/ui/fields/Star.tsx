import { StyleSheet, Text } from 'react-native';
import { theme } from '../theme';

/** Follows the name of what must be filled in. */
export const Star = () => <Text style={styles.star}>*</Text>;

const styles = StyleSheet.create({ star: { color: theme.red1 } });
