import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { UploadFile } from '@/model/api';

export interface CameraHandle {
  /** A JPEG, mirrored when the front camera took it. `quality` runs from 0 to 1. */
  takePhoto: (quality: number) => Promise<UploadFile>;
}

export interface CameraPreviewProps {
  facing: 'front' | 'back';
  onReady: () => void;
  ref: Ref<CameraHandle>;
}

/** Fingers that move this far apart zoom all the way in. */
const FULL_ZOOM_PX = 600;

const fingerDistance = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
  const [first, second] = touches;
  return first && second && Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
};

/** The live camera picture, filling its parent. */
export const CameraPreview = ({ facing, onReady, ref }: CameraPreviewProps) => {
  const camera = useRef<CameraView>(null);
  const [zoom, setZoom] = useState(0);
  const lastDistance = useRef<number>(undefined);

  useImperativeHandle(ref, () => ({
    takePhoto: async (quality) => {
      const { uri } = await camera.current!.takePictureAsync({ quality });
      void camera.current?.pausePreview().catch(() => {});
      return { uri, type: 'image/jpeg', name: uri.split('/').pop() || 'file.jpg' };
    },
  }));

  const pinch = (event: GestureResponderEvent) => {
    const [before, now] = [lastDistance.current, fingerDistance(event)];
    lastDistance.current = now;
    if (before && now) setZoom((level) => Math.min(1, Math.max(0, level + (now - before) / FULL_ZOOM_PX)));
  };

  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchMove={pinch}
      onTouchEnd={() => (lastDistance.current = undefined)}
    >
      <CameraView
        ref={camera}
        facing={facing}
        mirror={facing === 'front'}
        zoom={zoom}
        mute
        onCameraReady={onReady}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};
