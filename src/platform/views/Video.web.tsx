import { type CSSProperties, useEffect, useRef } from 'react';
import type { VideoProps } from './Video';

export const Video = ({ source, isPaused, loop, muted, onProgress, onEnd, onFailure }: VideoProps) => {
  const element = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const video = element.current!;
    if (isPaused) video.pause();
    // Without a tap before it, a browser plays no sound.
    else video.play().catch(({ name }: Error) => name === 'NotAllowedError' && playSilently(video));
  }, [isPaused]);
  return (
    <video
      ref={element}
      src={String(source)}
      loop={loop}
      muted={muted}
      playsInline
      aria-hidden
      tabIndex={-1}
      onTimeUpdate={({ currentTarget: { currentTime, duration } }) => onProgress?.(currentTime, duration)}
      onEnded={onEnd}
      onError={onFailure}
      style={cover}
    />
  );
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
