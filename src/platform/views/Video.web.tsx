import { type CSSProperties, useEffect, useRef } from 'react';
import type { VideoProps } from './Video';

export const Video = ({
  source,
  isPaused,
  controlsLabel,
  loop,
  muted,
  onProgress,
  onEnd,
  onFailure,
}: VideoProps) => {
  const element = useRef<HTMLVideoElement>(null);
  const hasControls = !!controlsLabel;
  const hasStarted = useRef(false);
  useEffect(() => {
    const video = element.current!;
    if (isPaused) return video.pause();
    if (hasControls && hasStarted.current) return;
    hasStarted.current = true;
    // Browsers block sound until the user has tapped.
    video.play().catch(({ name }: Error) => name === 'NotAllowedError' && playSilently(video));
  }, [isPaused, hasControls]);
  useEffect(() => element.current!.addEventListener('fullscreenchange', turnSideways), []);
  return (
    <video
      ref={element}
      src={String(source)}
      loop={loop}
      muted={muted}
      playsInline
      controls={hasControls}
      aria-label={controlsLabel}
      aria-hidden={!hasControls}
      tabIndex={hasControls ? 0 : -1}
      onTimeUpdate={({ currentTarget: { currentTime, duration } }) => onProgress?.(currentTime, duration)}
      onEnded={onEnd}
      onError={onFailure}
      style={hasControls ? { ...cover, objectFit: 'contain' } : cover}
    />
  );
};

/** Only some phones' browsers allow it, and they turn back by themselves when the full screen ends. */
const turnSideways = () => {
  const orientation: { lock?: (to: 'landscape') => Promise<void> } | undefined = screen.orientation;
  if (document.fullscreenElement) orientation?.lock?.('landscape').catch(() => {});
};

const playSilently = (video: HTMLVideoElement) => {
  video.muted = true;
  video.play().catch(() => {});
};

const cover: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
