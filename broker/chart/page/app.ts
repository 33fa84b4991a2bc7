import { REQUEST_CHART, type ChartCommands, type ChartEvent } from '@/model/chartMessages';

declare global {
  interface Window {
    /** Injected by the app on a phone. */
    rnMessage?: (event: ChartEvent) => void;
    ReactNativeWebView?: { postMessage: (text: string) => void };
  }
}

export const postToApp = (event: ChartEvent) =>
  window.rnMessage ? window.rnMessage(event) : window.ReactNativeWebView?.postMessage(JSON.stringify(event));

export const postChanged = () => postToApp({ event: 'undo_redo_state_changed' });

export type Handlers = { [Name in keyof ChartCommands]: (command: ChartCommands[Name]) => void } & {
  [REQUEST_CHART]: () => void;
};

export const parseJson = (text: string) => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

export const listen = (handlers: Handlers) => {
  const handleMessage = ({ data, source }: MessageEvent) => {
    if (typeof data !== 'string' || (source && source !== parent)) return;
    const command = data === REQUEST_CHART ? { event: data } : parseJson(data);
    // The order ticket sends the first levels of a pending order without an event name.
    const name = command?.event ?? (command?.stopLoss === undefined ? '' : 'line_chart');
    if (Object.hasOwn(handlers, name)) handlers[name as keyof Handlers](command);
  };
  // Android's web view posts to the document, every other to the window.
  addEventListener('message', handleMessage);
  document.addEventListener('message', handleMessage as EventListener);
};

const covers = new Set<string>();

/** Asks the app to hide its floating buttons while they would cover a part of the page. */
export const setCover = (name: string, isCovering: boolean) => {
  const wasCovered = covers.size > 0;
  if (isCovering) covers.add(name);
  else covers.delete(name);
  if (wasCovered !== covers.size > 0) postToApp({ event: 'hide_tools_mobile', data: !wasCovered });
};
