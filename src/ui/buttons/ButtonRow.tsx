import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { createUseStyles } from '../styles';

/** Buttons side by side, of equal width. */
export const ButtonRow = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {Children.toArray(children).map((button, index) => (
        <View key={index} style={styles.place}>
          {button}
        </View>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', gap: wp(10), width: '100%' },
  place: { flex: 1 },
}));
