import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store';
import { Backdrop } from '@/ui/sheets/Backdrop';
import { Layer } from '@/ui/sheets/Layer';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';

/** Blocks the whole app while something long runs. The user can't close it. */
export const ScreenLoader = () => {
  const styles = useStyles();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.screenLoader);
  useBackPress(visible, ignoreBack);
  return (
    visible && (
      <Layer>
        <Backdrop />
        <View style={[StyleSheet.absoluteFill, styles.place]}>
          <View accessible role="progressbar" aria-label="Memuat" style={styles.box}>
            <ActivityIndicator aria-hidden size="large" color={theme.mainColor} />
          </View>
        </View>
      </Layer>
    )
  );
};

const ignoreBack = () => {};

const useStyles = createUseStyles(({ nz }) => ({
  place: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: nz(100),
    height: nz(100),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.white,
  },
}));
