import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '../theme';

interface BaseLoaderProps {
  size?: 'small' | 'large';
  /** The container, which fills its parent by default. */
  loaderRoot?: StyleProp<ViewStyle>;
}

/** A spinner in place of what is loading. */
export const BaseLoader = ({ size = 'large', loaderRoot }: BaseLoaderProps) => (
  <View accessible role="progressbar" aria-label="Memuat" style={[styles.area, loaderRoot]}>
    <ActivityIndicator aria-hidden size={size} color={theme.mainColor} />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
