import { useState } from 'react';
import { RemoteImage } from '@/platform/views/RemoteImage';
import type { HtmlElement } from './parse';

/** A full-width image. Its height is reserved while it loads if the tag gives both sizes. */
export const Picture = ({ attributes }: Pick<HtmlElement, 'attributes'>) => {
  const { src = '', alt = '', width, height } = attributes;
  const [ratio, setRatio] = useState(Number(width) / Number(height) || 16 / 9);
  if (!/^https?:\/\//i.test(src)) return null;
  return (
    <RemoteImage
      address={src}
      alt={alt}
      style={{ width: '100%', maxWidth: Number(width) || undefined, aspectRatio: ratio }}
      onSize={(ownWidth, ownHeight) => setRatio(ownWidth / ownHeight)}
    />
  );
};
