import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { CHART_URL } from '@/config/settings';
import {
  parseChartMessage,
  type ChartCommand,
  type ChartEvent,
  type REQUEST_CHART,
} from '@/model/chartMessages';
import { onReconnect } from '@/platform/network';
import { WebFrame, type WebFrameHandle } from '@/platform/views/WebFrame';

export interface ChartFrameHandle {
  post: (command: ChartCommand | typeof REQUEST_CHART) => void;
}

interface Props {
  ref?: Ref<ChartFrameHandle>;
  /** The query string of the page's address, without the "?". A change loads the page again. */
  query: string;
  token: string;
  metaserver: string;
  /** Whether the page shows orders, and so needs `rnOrder`. */
  hasOrders?: boolean;
  onEvent?: (event: ChartEvent) => void;
  onLoad?: () => void;
  onFailure?: () => void;
}

const sender = (name: string) =>
  `window.${name} = function (data) { window.ReactNativeWebView.postMessage(JSON.stringify(data)); }; true;`;

/** The broker's chart page, filling its parent. */
export const ChartFrame = ({
  ref,
  query,
  token,
  metaserver,
  hasOrders,
  onEvent,
  onLoad,
  onFailure,
}: Props) => {
  const frame = useRef<WebFrameHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      post: (command) => frame.current?.post(typeof command === 'string' ? command : JSON.stringify(command)),
    }),
    [],
  );
  return (
    <WebFrame
      ref={frame}
      isFixed
      isConfined
      title="Grafik"
      address={`${CHART_URL}?${query}`}
      headers={{ token, metaserver }}
      scripts={{ before: sender('rnMessage'), after: hasOrders ? sender('rnOrder') : undefined }}
      onMessage={(text) => {
        const event = parseChartMessage<ChartEvent>(text);
        if (event) onEvent?.(event);
      }}
      onLoad={() => onLoad?.()}
      onFailure={() => onFailure?.()}
    />
  );
};

/** Whether the page failed to load. When the connection is back, it loads again after `prepare` has run. */
export const useChartFailure = (prepare?: () => Promise<unknown>) => {
  const [hasFailed, setFailed] = useState(false);
  const reload = useEffectEvent(async () => {
    await prepare?.();
    setFailed(false);
  });
  useEffect(() => onReconnect(() => void reload()), []);
  return { hasFailed, onFailure: () => setFailed(true), onRetry: () => setFailed(false) };
};
