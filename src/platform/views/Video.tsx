import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { lockPortrait } from '../display/orientation';
import { isInForeground, onForegroundChange } from '../foreground';

export interface VideoProps {
  /** A file of the app, or an address. */
  source: number | string;
  isPaused?: boolean;
  /**
   * The video's name for screen readers. With it, the platform's controls are shown, and only the user
   * resumes a paused video.
   */
  controlsLabel?: string;
  loop?: boolean;
  muted?: boolean;
  /** Called at least twice a second. Both times are in seconds. */
  onProgress?: (time: number, duration: number) => void;
  onEnd?: () => void;
  onFailure?: () => void;
}

/** A video that fills its parent. Until its first picture, and if it can't play, what is behind it shows. */
export const Video = ({
  source,
  isPaused = false,
  controlsLabel,
  loop = false,
  muted = false,
  onProgress,
  onEnd,
  onFailure,
}: VideoProps) => {
  const player = useVideoPlayer(source, (created) => {
    Object.assign(created, { loop, muted, timeUpdateEventInterval: onProgress ? 0.5 : 0 });
  });
  const hasControls = !!controlsLabel;
  const hasStarted = useRef(false);
  useEffect(() => {
    if (isPaused) return player.pause();
    if (!hasControls || !hasStarted.current) player.play();
    hasStarted.current = true;
    // The library pauses the video in the background, and doesn't resume it.
    return hasControls ? undefined : onForegroundChange(() => isInForeground() && player.play());
  }, [player, isPaused, hasControls]);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onFailure?.());
  return (
    <VideoView
      player={player}
      aria-label={controlsLabel}
      nativeControls={hasControls}
      fullscreenOptions={{ enable: hasControls, orientation: 'landscape' }}
      onFullscreenExit={() => void lockPortrait()}
      contentFit={hasControls ? 'contain' : 'cover'}
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
};
