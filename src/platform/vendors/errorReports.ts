import { SENTRY_TRACING_RATE } from '@/config/constants';
import { API_URL, APP_ENVIRONMENT, SENTRY_DSN } from '@/config/settings';

/** Loaded lazily, and only in builds that have a DSN. */
const load = async () => {
  const sentry = await import('@sentry/react-native');
  const pages = sentry.reactNavigationIntegration();
  sentry.init({
    dsn: SENTRY_DSN,
    environment: APP_ENVIRONMENT,
    tracesSampleRate: SENTRY_TRACING_RATE,
    tracePropagationTargets: [API_URL],
    integrations: [pages],
  });
  return { sentry, pages };
};
const reporter = SENTRY_DSN && APP_ENVIRONMENT !== 'STAGING' ? load().catch(() => undefined) : undefined;

export const reportError = async (error: unknown, extra?: Record<string, unknown>) => {
  (await reporter)?.sentry.captureException(error, extra && { extra });
};

export const tracePages = async (container: unknown) => {
  (await reporter)?.pages.registerNavigationContainer(container);
};
