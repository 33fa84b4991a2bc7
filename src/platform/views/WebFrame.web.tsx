import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { WebFrameProps } from './WebFrame';
import { trackFrame } from '../input/backButton';
import { isOnline } from '../network';
import { isSafePage, originOf } from '../linking/webPages';

const SANDBOX = 'allow-scripts allow-forms allow-popups';
const PATIENCE_MS = 10_000;

/** Browsers report no load errors of a frame. So being offline counts as a failure. */
export const WebFrame = (props: WebFrameProps) => <Frame key={props.address} {...props} />;

const Frame = (props: WebFrameProps) => {
  const {
    ref,
    address,
    title,
    onLoad,
    onFailure,
    onMessage,
    onNavigate,
    reportingOrigin,
    isConfined,
    isPrivate,
    isFixed,
    hasVideo,
  } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const origin = originOf(address);
  // A page from the app's own host could access the app, so it gets an opaque origin. So does any page that
  // the frame navigates to; therefore only the first page gets a message port, and only messages on that port
  // are accepted.
  const isOwn = origin === globalThis.location.origin;
  const port = useRef<MessagePort>(undefined);

  const receive = useEffectEvent((data: unknown, sender: string) => {
    if (sender === origin) onMessage?.(String(data));
    if (sender === reportingOrigin) onNavigate?.(String(data));
  });
  useEffect(() => {
    const element = frame.current;
    const hear = (event: MessageEvent) => {
      if (event.source === element?.contentWindow) receive(event.data, event.origin);
    };
    const connect = () => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = ({ data }) => receive(data, origin);
      port.current = port1;
      element?.contentWindow?.postMessage('connect', '*', [port2]);
    };
    if (isOwn) element?.addEventListener('load', connect, { once: true, capture: true });
    else globalThis.addEventListener('message', hear);
    return () => {
      port.current?.close();
      element?.removeEventListener('load', connect, { capture: true });
      globalThis.removeEventListener('message', hear);
    };
  }, [isOwn, origin]);

  useEffect(trackFrame, []);

  const reportOffline = useEffectEvent((isConnected: boolean) => {
    if (!isConnected) onFailure();
  });
  useEffect(() => void isOnline().then(reportOffline), []);

  // Only Chromium fires a load event for a page that can't be reached, so after a while a page counts as
  // loaded. A confined one doesn't: it is a chart, and the app sends it data as soon as it counts as loaded.
  const uncover = useEffectEvent(() => {
    if (!isConfined) onLoad();
  });
  useEffect(() => {
    const timer = setTimeout(uncover, PATIENCE_MS);
    frame.current?.addEventListener('load', () => clearTimeout(timer), { once: true });
    return () => clearTimeout(timer);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      post: (text) =>
        isOwn ? port.current?.postMessage(text) : frame.current?.contentWindow?.postMessage(text, origin),
    }),
    [isOwn, origin],
  );

  return (
    isSafePage(address) && (
      <iframe
        ref={frame}
        src={address}
        title={title}
        sandbox={isOwn ? SANDBOX : `${SANDBOX} allow-same-origin`}
        referrerPolicy={isPrivate ? 'no-referrer' : undefined}
        allow={hasVideo ? 'autoplay *; encrypted-media *; fullscreen *' : undefined}
        scrolling={isFixed ? 'no' : undefined}
        onLoad={onLoad}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    )
  );
};
