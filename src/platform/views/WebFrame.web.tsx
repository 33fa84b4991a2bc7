import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebFrameProps } from './WebFrame';
import { isSafePage, originOf } from '../webPages';

const SANDBOX = 'allow-scripts allow-forms allow-popups';

/** A browser doesn't tell of a page that fails: it shows its own notice in the frame. */
export const WebFrame = ({ address, title, onLoad, onMessage, isPrivate, isFixed }: WebFrameProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  // A page from the app's own address could reach into the app, so it is given an opaque origin.
  const isOwn = originOf(address) === globalThis.location.origin;
  const sender = isOwn ? 'null' : originOf(address);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && origin === sender) onMessage?.(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    globalThis.addEventListener('message', listener);
    return () => globalThis.removeEventListener('message', listener);
  }, []);

  return (
    isSafePage(address) && (
      <iframe
        ref={frame}
        src={address}
        title={title}
        sandbox={isOwn ? SANDBOX : `${SANDBOX} allow-same-origin`}
        referrerPolicy={isPrivate ? 'no-referrer' : undefined}
        scrolling={isFixed ? 'no' : undefined}
        onLoad={onLoad}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    )
  );
};
