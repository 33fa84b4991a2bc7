import { useRef, useState, type ReactNode } from 'react';
import { Animated, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { frameSize } from '@/platform/display/frame';
import { useDidUpdateEffect } from '@/services/hooks';
import { Pressable } from '@/ui/Pressable';
import { Backdrop } from '@/ui/sheets/Backdrop';
import { Icon } from '@/ui/Icon';
import { createUseStyles } from '@/ui/styles';
import { theme as colors } from '@/ui/theme';
import { useKeyboardShown } from '@/ui/page/useKeyboardShown';

/** Heights are in density-independent pixels. */
export interface DraggableSheetProps {
  visible?: boolean;
  children?: ReactNode;
  onBackdropPress?: () => void;
  withBackdrop?: boolean;
  /** Keeps the page behind it readable. */
  faintBackdrop?: boolean;
  styleViewRoot?: StyleProp<ViewStyle>;
  /** 0 for dark surfaces, 1 for light ones. */
  theme?: 0 | 1;
  /** The open height; the window's when left out. */
  maxDrag?: number;
  /** The collapsed height. */
  minDrag?: number;
  /** The starting height; without one the panel takes its content's. */
  intialDrag?: number;
  /**
   * How far below the open or the collapsed height, in percent, a panel that is let go still snaps open. With
   * a second figure above 0, a collapsed panel with a height opens wherever it is let go.
   */
  dragLimit?: [fromOpen: number, fromCollapsed: number];
  /** The panel snaps to open or collapsed when it is let go. */
  withRelaseDrag?: boolean;
  /** 1 for open. Changing it moves the panel. */
  openHeigtBottomSheet?: number;
  /** Called with the height each time the panel becomes open or is no longer open. */
  callBackProps?: (panel: { currentHeight?: number }) => void;
  /** The height while the on-screen keyboard is shown; half the window's when left out. */
  intialHeightShowKeyboard?: number;
}

/** A panel at the bottom of the caller's layout whose height follows a handle. */
export const DraggableSheet = ({
  visible = false,
  children,
  onBackdropPress,
  withBackdrop = false,
  faintBackdrop,
  styleViewRoot,
  theme = 0,
  maxDrag = frameSize().height,
  minDrag = 0,
  intialDrag = 0,
  dragLimit: [fromOpen, fromCollapsed] = [20, 20],
  withRelaseDrag = false,
  openHeigtBottomSheet = 0,
  callBackProps,
  intialHeightShowKeyboard = frameSize().height / 2,
}: DraggableSheetProps) => {
  const styles = useStyles();
  const keyboardShown = useKeyboardShown();
  // The height is an animated value, so that a drag doesn't re-render the panel and its content.
  const [animatedHeight] = useState(() => new Animated.Value(Math.max(intialDrag, minDrag)));
  const height = useRef(intialDrag || undefined);
  const [fitsContent, setFitsContent] = useState(!intialDrag);
  const countsAsOpen = (candidate: number) => candidate > maxDrag * 0.8;
  const [isOpen, setIsOpen] = useState(countsAsOpen(intialDrag));
  const measuredHeight = useRef(0);
  const dragStart = useRef({ pageY: 0, height: 0 });
  const isDrag = useRef(false);

  const setHeight = (next?: number) => {
    height.current = next;
    if (next !== undefined) animatedHeight.setValue(Math.max(next, minDrag));
    if (fitsContent !== (next === undefined)) setFitsContent(next === undefined);
  };
  const moveTo = (next: number) => {
    setHeight(next);
    if (countsAsOpen(next) !== isOpen) setIsOpen(!isOpen);
  };

  useDidUpdateEffect(() => moveTo(openHeigtBottomSheet === 1 ? maxDrag : minDrag), [openHeigtBottomSheet]);
  useDidUpdateEffect(() => {
    if (!visible) setIsOpen(countsAsOpen(minDrag));
    setHeight(intialDrag || minDrag || undefined);
  }, [visible]);
  useDidUpdateEffect(() => {
    if (height.current !== undefined) setHeight(height.current);
  }, [minDrag]);
  useDidUpdateEffect(() => callBackProps?.({ currentHeight: height.current }), [isOpen]);

  const startDrag = ({ nativeEvent }: GestureResponderEvent) => {
    dragStart.current = { pageY: nativeEvent.pageY, height: measuredHeight.current };
    isDrag.current = true;
  };
  const drag = ({ nativeEvent }: GestureResponderEvent) => {
    const wanted = dragStart.current.height + dragStart.current.pageY - nativeEvent.pageY;
    const next = Math.min(maxDrag, Math.max(minDrag, wanted));
    if (withRelaseDrag) setHeight(next);
    else moveTo(next);
  };
  const release = () => {
    if (!withRelaseDrag || height.current === undefined) return;
    const threshold = isOpen ? maxDrag * (1 - fromOpen / 100) : minDrag * (1 - fromCollapsed / 100);
    moveTo(height.current > threshold ? maxDrag : minDrag);
  };

  /** Browsers report the end of a drag as a press too. */
  const press = () => {
    if (!isDrag.current) moveTo(openHeigtBottomSheet === 1 ? minDrag : maxDrag);
  };

  if (!visible) return null;
  const panelHeight = keyboardShown ? intialHeightShowKeyboard : fitsContent ? undefined : animatedHeight;
  const handleColor = theme === 1 ? colors.dark1 : colors.white;
  return (
    <>
      {withBackdrop && <Backdrop isFaint={faintBackdrop} onPress={onBackdropPress} />}
      <Animated.View
        testID="panel"
        onLayout={({ nativeEvent }) => (measuredHeight.current = nativeEvent.layout.height)}
        style={[
          styles.panel,
          theme === 1 ? styles.onLight : styles.onDark,
          { height: panelHeight },
          styleViewRoot,
        ]}
      >
        <View
          testID="handle"
          onMoveShouldSetResponder={() => true}
          onResponderGrant={startDrag}
          onResponderMove={drag}
          onResponderRelease={release}
          onResponderTerminate={release}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={isOpen ? 'Perkecil' : 'Perbesar'}
            accessibilityState={{ expanded: isOpen }}
            onPressIn={() => (isDrag.current = false)}
            onPress={press}
            style={[styles.handle, isOpen && styles.turned]}
          >
            <Icon name="chevron-up" size={24} color={handleColor} />
          </Pressable>
        </View>
        {children}
      </Animated.View>
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 5,
    elevation: 5,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  },
  onLight: { boxShadow: `0 0 12px ${colors.pendingTitle}` },
  onDark: { boxShadow: `0 0 12px ${colors.black}` },
  handle: { alignItems: 'center', justifyContent: 'center', width: '100%', height: wp(32) },
  turned: { transform: [{ rotate: '180deg' }] },
}));
