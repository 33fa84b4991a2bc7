import { theme } from '@/ui/theme';
import { FONT_FACES } from './fonts';
import { html, type Html } from './html';

/** The text's size follows the display's height, as in the app. */
const STYLE = `
  ${FONT_FACES}
  * { box-sizing: border-box; }
  body { max-width: 640px; margin: 0 auto; padding: clamp(20px, 5.56vw, 28px); font: clamp(12px, 1.9vh, 16px)/1.6 Montserrat, system-ui, sans-serif; color: ${theme.dark1}; background: ${theme.white}; text-wrap: pretty; }
  h1, h2 { text-wrap: balance; }
  h1 { margin: 0 0 12px; font-size: 1.4em; line-height: 1.3; }
  h2 { margin: 24px 0 4px; font-size: 1.15em; }
  p, ul, ol { margin: 0 0 12px; }
  ul, ol { padding-left: 20px; }
  a { color: ${theme.greenDescription}; }
  img { display: block; max-width: 100%; margin: 0 0 16px; border-radius: 12px; }
  table { width: 100%; border-collapse: collapse; }
  th, td { padding: 10px 0; text-align: left; }
  tr + tr { border-top: 1px solid ${theme.progressColor}; }
  th:last-child, td:last-child { text-align: right; }
  input, select { width: 100%; min-height: 44px; margin: 4px 0 12px; padding: 0 12px; font: inherit; border: 1px solid ${theme.newsTime}; border-radius: 8px; }
  button, .button { display: block; width: 100%; margin: 12px 0 0; padding: 12px; font: inherit; font-weight: 700; text-align: center; text-decoration: none; color: ${theme.white}; background: ${theme.mainColor}; border: 1px solid ${theme.mainColor}; border-radius: 8px; cursor: pointer; }
  .secondary { color: ${theme.greenDescription}; background: none; }
  .card { margin: 16px 0; padding: 8px 16px; background: ${theme.lightGrey}; border-radius: 12px; }
  .note { font-size: 0.85em; color: ${theme.textGrey}; }
`;

/**
 * Emulates a phone's web view in an iframe: `ReactNativeWebView.postMessage(text)` and `message` events. An
 * app on the same host passes a message port once the page has loaded.
 */
export const BRIDGE = `<script>
if (parent !== window) {
  document.documentElement.style.scrollbarWidth = 'none';
  let port;
  const waiting = [];
  const isOpaque = origin === 'null';
  window.ReactNativeWebView = {
    postMessage: (text) =>
      port ? port.postMessage(text) : isOpaque ? waiting.push(text) : parent.postMessage(text, '*'),
  };
  addEventListener('message', ({ source, ports }) => {
    if (source !== parent || !ports[0]) return;
    port = ports[0];
    port.onmessage = ({ data }) => dispatchEvent(new MessageEvent('message', { data }));
    for (const text of waiting.splice(0)) port.postMessage(text);
  });
}
</script>`;

/** A hosted page in the app's font and colours. Its classes: `card`, `note`, `button`, `secondary`. */
export const page = (title: string, content: Html) => `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${STYLE}</style>
${BRIDGE}
${
  html`<title>${title}</title>
    <h1>${title}</h1>
    ${content}`.markup
}
</html>`;
