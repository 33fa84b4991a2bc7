import { trackMixpanelPage } from '@/services/analytics';
import type { PinFlow } from '@/services/navigation/params';

/** Analytics gives the pages about a forgotten PIN another name when they are reached from the settings. */
export const trackRecovery = (page: string, origin: PinFlow['origin']) =>
  trackMixpanelPage(origin === 'Other Change PIN' ? `${origin} ${page}` : page);
