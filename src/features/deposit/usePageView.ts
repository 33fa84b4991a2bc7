import { useEffect, useEffectEvent } from 'react';
import { trackMixpanelPage } from '@/services/analytics';

/** Reports the page once, when it opens. */
export const usePageView = (...view: Parameters<typeof trackMixpanelPage>) => {
  const report = useEffectEvent(() => void trackMixpanelPage(...view));
  useEffect(() => report(), []);
};
