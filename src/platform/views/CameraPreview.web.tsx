import { type CSSProperties, useEffect, useImperativeHandle, useRef } from 'react';
import type { CameraPreviewProps } from './CameraPreview';

const stop = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

export const CameraPreview = ({ facing, onReady, ref }: CameraPreviewProps) => {
  const element = useRef<HTMLVideoElement>(null);
  const isMirrored = facing === 'front';

  useEffect(() => {
    const video = element.current!;
    // Preferences only: a computer with a single camera gives that one.
    const constraints = { facingMode: facing === 'front' ? 'user' : 'environment', width: { ideal: 1920 } };
    const opened = navigator.mediaDevices?.getUserMedia({ video: constraints }).catch(() => undefined);
    void opened?.then((stream) => (video.srcObject = stream ?? null));
    return () => void opened?.then((stream) => stream && stop(stream));
  }, [facing]);

  useImperativeHandle(ref, () => ({
    takePhoto: async (quality) => {
      const video = element.current!;
      const photo = await new Promise<Blob | null>((resolve) =>
        drawFrame(video, isMirrored).toBlob(resolve, 'image/jpeg', quality),
      );
      if (!photo) throw new Error('The camera gave no picture.');
      video.pause();
      return { uri: URL.createObjectURL(photo), type: 'image/jpeg', name: `${Date.now()}.jpg` };
    },
  }));

  return (
    <video
      ref={element}
      autoPlay
      muted
      playsInline
      aria-hidden
      onLoadedData={onReady}
      style={isMirrored ? { ...cover, transform: 'scaleX(-1)' } : cover}
    />
  );
};

/** The part of the picture that the user sees. */
const drawFrame = (video: HTMLVideoElement, isMirrored: boolean) => {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.min(videoWidth / clientWidth, videoHeight / clientHeight);
  const canvas = document.createElement('canvas');
  canvas.width = clientWidth * scale;
  canvas.height = clientHeight * scale;
  const context = canvas.getContext('2d')!;
  context.setTransform(isMirrored ? -1 : 1, 0, 0, 1, canvas.width / 2, canvas.height / 2);
  context.drawImage(video, -videoWidth / 2, -videoHeight / 2);
  return canvas;
};

const cover: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
