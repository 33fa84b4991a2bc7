import { useRef, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { BottomSheet } from './BottomSheet';
import { IconButton } from '../buttons/IconButton';
import { FormScrollView } from '../form/FormScrollView';
import { SendingScope } from '../form/sending';
import { useEntrance } from '../motion';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { useBarInset } from '../page/useBarInset';
import { useBackPress } from '../page/useBackPress';

interface SheetProps {
  visible: boolean;
  /** Called by a tap beside the sheet, by the back button, and by the cross that comes with a title. */
  onClose: () => void;
  /** Replaces `onClose` for the back button. */
  onBack?: () => void;
  title?: string;
  /** The accessibility label; the title by default. */
  name?: string;
  children: ReactNode;
  /** A footer that stays while the content scrolls: a button or a `ButtonRow`. */
  bar?: ReactNode;
  /** Taps beside the sheet do nothing. */
  lockBackdrop?: boolean;
  /** For content that scrolls by itself. A list at the sheet's bottom needs the props of `useListEnd`. */
  ownScroll?: boolean;
  /** Without it the sheet is as high as its content. */
  height?: number;
  /** For the chart's night theme. */
  isDark?: boolean;
  /** Keeps the page behind it readable. */
  faintBackdrop?: boolean;
}

/** The panel that slides in from the bottom. It pads its content and, without `ownScroll`, scrolls it. */
export const Sheet = ({
  visible,
  onClose,
  onBack = onClose,
  lockBackdrop,
  faintBackdrop,
  ...panel
}: SheetProps) => {
  useBackPress(visible, onBack);
  return (
    <BottomSheet
      visible={visible}
      onBackdropPress={onClose}
      disabledBackDrop={lockBackdrop}
      faintBackdrop={faintBackdrop}
    >
      <Panel onClose={onClose} {...panel} />
    </BottomSheet>
  );
};

const useEdge = () => {
  const { sp } = useSizes();
  return sp(18) + useBarInset();
};

/** Extends a list at a sheet's bottom to the screen's edge, its last row still above the system's bar. */
export const useListEnd = () => {
  const edge = useEdge();
  return { style: { marginBottom: -edge }, contentContainerStyle: { paddingBottom: edge } };
};

type PanelProps = Omit<SheetProps, 'visible' | 'onBack' | 'lockBackdrop' | 'faintBackdrop'>;

const Panel = ({ onClose, title, name = title, children, bar, ownScroll, height, isDark }: PanelProps) => {
  const styles = useStyles();
  const { hp, sp } = useSizes();
  const entrance = useEntrance();
  const edge = useEdge();
  const scrollsToEdge = !bar && !ownScroll;
  const { isCut, ...measured } = useIsCut();
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [hp(80), 0] });
  return (
    <KeyboardAvoidingView behavior="padding" style={[StyleSheet.absoluteFill, styles.place]}>
      <Animated.View
        role="dialog"
        aria-label={name}
        tabIndex={-1}
        style={[
          styles.panel,
          isDark && styles.darkPanel,
          { height, paddingBottom: scrollsToEdge ? 0 : edge, transform: [{ translateY }] },
        ]}
      >
        <View style={[styles.handle, isDark && styles.darkHandle]} />
        {title !== undefined && (
          <View style={[styles.header, isDark && styles.darkHeader]}>
            <Label
              role="heading"
              bold
              size={14}
              line={22}
              color={isDark ? 'white' : 'dark1'}
              style={styles.title}
            >
              {title}
            </Label>
            <IconButton
              icon="x"
              name="Tutup"
              color={isDark ? theme.tabTextColor : undefined}
              onPress={onClose}
            />
          </View>
        )}
        <SendingScope>
          {ownScroll ? (
            children
          ) : (
            <FormScrollView
              style={styles.scroll}
              contentContainerStyle={[styles.content, scrollsToEdge && { paddingBottom: sp(6) + edge }]}
              {...measured}
            >
              {children}
            </FormScrollView>
          )}
          {bar && (
            <View
              style={[
                styles.bar,
                (isCut || ownScroll) && { borderTopColor: isDark ? theme.lineOuter : theme.borderLine },
              ]}
            >
              {bar}
            </View>
          )}
        </SendingScope>
      </Animated.View>
    </KeyboardAvoidingView>
  );
};

/** Tells whether the content is longer than the place it scrolls in. */
const useIsCut = () => {
  const heights = useRef({ content: 0, place: 0 });
  const [isCut, setIsCut] = useState(false);
  const update = (change: Partial<typeof heights.current>) => {
    Object.assign(heights.current, change);
    setIsCut(heights.current.content > heights.current.place + 1);
  };
  return {
    isCut,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ place: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => update({ content }),
  };
};

const useStyles = createUseStyles(({ sp }) => ({
  place: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    maxHeight: '92%',
    paddingTop: sp(10),
    paddingHorizontal: sp(20),
    backgroundColor: theme.white,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  },
  handle: {
    alignSelf: 'center',
    width: sp(36),
    height: 4,
    marginBottom: sp(12),
    borderRadius: 2,
    backgroundColor: theme.inactive,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: sp(4),
    paddingBottom: sp(8),
    borderBottomWidth: 1,
    borderBottomColor: theme.borderLine,
  },
  title: { flex: 1 },
  darkPanel: { backgroundColor: theme.nightSheet },
  darkHandle: { backgroundColor: theme.bgIdUser },
  darkHeader: { borderBottomColor: theme.lineOuter },
  /** As wide as the panel, so that the ring around a focused control isn't cut off. */
  scroll: { flexGrow: 0, flexShrink: 1, marginHorizontal: -sp(20) },
  content: { paddingHorizontal: sp(20), paddingVertical: sp(6) },
  bar: {
    marginHorizontal: -sp(20),
    paddingHorizontal: sp(20),
    paddingTop: sp(15),
    borderTopWidth: 1,
    borderTopColor: 'transparent',
  },
}));
