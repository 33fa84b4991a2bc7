import { type ReactNode, type Ref, useReducer } from 'react';
import { View, type ScrollView, type ScrollViewProps } from 'react-native';
import { useOnFocus } from '@/services/hooks';
import { AboveKeyboard } from './AboveKeyboard';
import { FormScrollView } from '../form/FormScrollView';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { TapGuard } from '../TapGuard';
import { theme } from '../theme';
import { useBarInset } from './useBarInset';

interface PageProps extends Omit<ScrollViewProps, 'style'> {
  children: ReactNode;
  /** Fixed at the bottom while the content scrolls: a button or a `ButtonRow`. */
  bar?: ReactNode;
  /** The content has margins of its own, as a `Section` does. */
  wide?: boolean;
  dark?: boolean;
  white?: boolean;
  ref?: Ref<ScrollView>;
}

/** The frame of a scrolling screen. It keeps the field being typed in above the keyboard. */
export const Page = ({ children, bar, wide, dark, white, ref, ...scroll }: PageProps) => {
  const styles = useStyles();
  return (
    <AboveKeyboard style={[styles.page, dark && styles.dark, white && styles.white]}>
      <FormScrollView {...scroll} ref={ref} contentContainerStyle={[styles.content, !wide && styles.margins]}>
        {children}
      </FormScrollView>
      {bar && <PageBar>{bar}</PageBar>}
    </AboveKeyboard>
  );
};

/**
 * The bottom bar by itself, for use under a list that does its own scrolling. The previous page often has a
 * button in the same place, so the second tap of a double tap is ignored here, also on the way back.
 */
export const PageBar = ({ children }: { children: ReactNode }) => {
  const { wp } = useSizes();
  const paddingBottom = wp(12) + useBarInset();
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useOnFocus((isReturn) => isReturn && countReturn());
  return (
    <View style={[useStyles().bar, { paddingBottom }]}>
      {children}
      <TapGuard key={returns} />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { backgroundColor: theme.lightGrey1 },
  dark: { backgroundColor: theme.dark1 },
  white: { backgroundColor: theme.white },
  content: { flexGrow: 1, paddingBottom: wp(48) },
  margins: { paddingHorizontal: wp(20) },
  bar: {
    paddingTop: wp(12),
    paddingHorizontal: wp(20),
    backgroundColor: theme.white,
    boxShadow: '0 -2px 4px rgba(51, 126, 174, 0.2)',
  },
}));
