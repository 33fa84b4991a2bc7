import type { WebFrameProps } from './WebFrame';

/** A browser doesn't tell of a page that fails: it shows its own notice in the frame. */
export const WebFrame = ({ address, title, onLoad }: WebFrameProps) => (
  <iframe src={address} title={title} onLoad={onLoad} style={{ flex: 1, width: '100%', border: 0 }} />
);
