import { StyleSheet, Text } from 'react-native';
import { theme } from '../theme';

/** Marks a required field. */
export const Star = () => <Text style={styles.star}>*</Text>;

const styles = StyleSheet.create({ star: { color: theme.red1 } });
