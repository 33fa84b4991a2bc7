import { openTooltip } from '@/store/overlays';

const text = '<h2>Trading Signal QIVA</h2><p>Signal adalah saran dari analis kami.</p>';

export const examples = {
  short: () => openTooltip({ dataContent: text }),
  long: () => openTooltip({ dataContent: text.repeat(14) }),
  empty: () => openTooltip({ dataContent: '' }),
};
