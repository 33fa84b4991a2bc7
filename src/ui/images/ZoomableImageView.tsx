import { useRef, useState } from 'react';
import { Image, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { zoomProps } from '@/platform/input/desktop';
import { pinchOf, keepInView, NO_ZOOM, zoomAt, type Point } from '@/pure/zoom';
import { GreyImage } from './GreyImage';

interface ZoomableImageViewProps {
  imgUri: string;
  height: number;
  grayMode?: boolean;
  /** A press without a pinch or a drag. */
  onPress: () => void;
}

/** Movement up to this distance still counts as a tap. */
const TAP_SLOP = 6;

const gripIn = ({ nativeEvent: { touches } }: GestureResponderEvent) =>
  pinchOf(touches.map(({ locationX: x, locationY: y }) => ({ x, y })));

/** A picture to pinch and drag, or to zoom with the mouse wheel. Touches beside the picture count too. */
export const ZoomableImageView = ({ imgUri, height, grayMode, onPress }: ZoomableImageViewProps) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [zoom, setZoom] = useState(NO_ZOOM);
  const grip = useRef<ReturnType<typeof pinchOf>>(undefined);
  const travelled = useRef(0);

  const fromMiddle = ({ x, y }: Point) => ({ x: x - size.width / 2, y: y - size.height / 2 });

  const take = (event: GestureResponderEvent) => {
    grip.current = gripIn(event);
    travelled.current = 0;
  };
  const move = (event: GestureResponderEvent) => {
    const from = grip.current;
    const to = gripIn(event);
    grip.current = to;
    // Adding or lifting a finger restarts the gesture.
    if (!from || !to || !from.spread !== !to.spread) return;
    const [right, down] = [to.x - from.x, to.y - from.y];
    travelled.current += Math.hypot(right, down) + Math.abs(to.spread - from.spread);
    setZoom((now) => {
      const dragged = { ...now, x: now.x + right, y: now.y + down };
      return keepInView(
        from.spread ? zoomAt(dragged, to.spread / from.spread, fromMiddle(to)) : dragged,
        size,
      );
    });
  };
  const release = () => {
    if (travelled.current < TAP_SLOP) onPress();
  };

  const Picture = grayMode ? GreyImage : Image;
  const { scale, x: translateX, y: translateY } = zoom;
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={take}
      onResponderMove={move}
      onResponderRelease={release}
      {...zoomProps((factor, point) =>
        setZoom((now) => keepInView(zoomAt(now, factor, fromMiddle(point)), size)),
      )}
      style={styles.room}
    >
      <Picture
        source={{ uri: imgUri }}
        resizeMode="contain"
        style={[styles.image, { height, transform: [{ translateX }, { translateY }, { scale }] }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  image: { width: '100%', pointerEvents: 'none' },
});
