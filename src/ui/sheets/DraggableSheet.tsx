import { useRef, useState, type ReactNode } from 'react';
import { View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { frameSize } from '@/platform/frame';
import { useDidUpdateEffect } from '@/services/hooks';
import { Pressable } from '../Pressable';
import { Backdrop } from './Backdrop';
import { Icon } from '../Icon';
import { wp } from '../sizes';
import { createUseStyles } from '../styles';
import { theme as colours } from '../theme';
import { useKeyboardShown } from '../useKeyboardShown';

/** Heights are in layout units. */
export interface DraggableSheetProps {
  visible?: boolean;
  children?: ReactNode;
  onBackdropPress?: () => void;
  withBackdrop?: boolean;
  styleViewRoot?: StyleProp<ViewStyle>;
  /** 0 for dark surfaces, 1 for light ones. */
  theme?: 0 | 1;
  /** The open height; the window's when left out. */
  maxDrag?: number;
  /** The collapsed height. */
  minDrag?: number;
  /** The starting height; without one the panel takes its content's. */
  intialDrag?: number;
  /** How far, in percent, the panel must have left the open or the collapsed height to snap to the other. */
  dragLimit?: [fromOpen: number, fromCollapsed: number];
  /** The panel snaps to open or collapsed when it is let go. */
  withRelaseDrag?: boolean;
  /** The caller's record whether the panel is open (1). A change of it moves the panel. */
  openHeigtBottomSheet?: number;
  /** Told the height each time the panel becomes open or stops being so. */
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
  const [height, setHeight] = useState(intialDrag || undefined);
  const [isOpen, setIsOpen] = useState(false);
  const drawnHeight = useRef(0);
  const grip = useRef({ finger: 0, height: 0 });
  const isDrag = useRef(false);

  const countsAsOpen = (candidate: number) => candidate > maxDrag * 0.8;
  const moveTo = (next: number) => {
    setHeight(next);
    setIsOpen(countsAsOpen(next));
  };

  useDidUpdateEffect(() => moveTo(openHeigtBottomSheet === 1 ? maxDrag : minDrag), [openHeigtBottomSheet]);
  useDidUpdateEffect(() => {
    if (!visible) setIsOpen(countsAsOpen(minDrag));
    setHeight(intialDrag || minDrag || undefined);
  }, [visible]);
  useDidUpdateEffect(() => callBackProps?.({ currentHeight: height }), [isOpen]);

  const take = ({ nativeEvent }: GestureResponderEvent) => {
    grip.current = { finger: nativeEvent.pageY, height: drawnHeight.current };
    isDrag.current = true;
  };
  const drag = ({ nativeEvent }: GestureResponderEvent) => {
    const wanted = grip.current.height + grip.current.finger - nativeEvent.pageY;
    const next = Math.min(maxDrag, Math.max(minDrag, wanted));
    if (withRelaseDrag) setHeight(next);
    else moveTo(next);
  };
  const release = () => {
    if (!withRelaseDrag || height === undefined) return;
    const threshold = isOpen ? maxDrag * (1 - fromOpen / 100) : minDrag * (1 - fromCollapsed / 100);
    moveTo(height > threshold ? maxDrag : minDrag);
  };

  /** Browsers take the end of a drag for a press too. */
  const press = () => {
    if (!isDrag.current) moveTo(openHeigtBottomSheet === 1 ? minDrag : maxDrag);
  };

  if (!visible) return null;
  const panelHeight = keyboardShown ? intialHeightShowKeyboard : height && Math.max(height, minDrag);
  const handleColour = theme === 1 ? colours.dark1 : colours.white;
  return (
    <>
      {withBackdrop && <Backdrop onPress={onBackdropPress} />}
      <View
        testID="panel"
        onLayout={({ nativeEvent }) => (drawnHeight.current = nativeEvent.layout.height)}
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
          onResponderGrant={take}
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
            <Icon name="chevron-up" size={wp(24)} color={handleColour} />
          </Pressable>
        </View>
        {children}
      </View>
    </>
  );
};

const useStyles = createUseStyles(() => ({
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
  onLight: { boxShadow: `0 0 12px ${colours.pendingTitle}` },
  onDark: { boxShadow: `0 0 12px ${colours.white}` },
  handle: { alignItems: 'center', justifyContent: 'center', width: '100%', height: wp(32) },
  turned: { transform: [{ rotate: '180deg' }] },
}));
