import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoProps {
  /** A file of the app, or an address. */
  source: number | string;
  isPaused?: boolean;
  loop?: boolean;
  muted?: boolean;
  /** Called about twice a second, in seconds. */
  onProgress?: (time: number, duration: number) => void;
  onEnd?: () => void;
  onFailure?: () => void;
}

/** A video over all of its parent. Until the first picture is there, and when it can't play, what is behind shows. */
export const Video = ({
  source,
  isPaused = false,
  loop = false,
  muted = false,
  onProgress,
  onEnd,
  onFailure,
}: VideoProps) => {
  const player = useVideoPlayer(source, (created) => {
    Object.assign(created, { loop, muted, timeUpdateEventInterval: onProgress ? 0.5 : 0 });
  });
  useEffect(() => (isPaused ? player.pause() : player.play()), [player, isPaused]);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onFailure?.());
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
};
