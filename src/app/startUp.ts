import * as SplashScreen from 'expo-splash-screen';
import { reportError } from '@/platform/vendors/errorReports';
import { watchTimeZone } from '@/platform/timeZone';
import { loadFonts } from '@/platform/display/fonts';
import { wait } from '@/platform/wait';
import {
  adjustConfigInit,
  mixpanelSetLoggingEnable,
  runMixpanel,
  setInAppMessage,
} from '@/services/analytics';
import { getMaintenanceInfo } from '@/services/api/notifications';
import { AppboyInitialScript, setAppSessionInit } from '@/services/installation';
import { handleDeepLink } from '@/services/links';
import type { RouteName } from '@/services/navigation';
import { listenNotification } from '@/services/push';
import {
  handleCachedCredential,
  handleCheckHasAccessToken,
  handleLocalPublicKey,
  handlePublicKey,
  removeAuthorizationStorage,
} from '@/services/session';
import { handleRollback } from '@/services/updates';
import { checkVersionApp } from '@/services/version';
import { restored, store } from '@/store';
import { openMaintenanceBottomSheetAlert } from '@/store/overlays';
import { loadIllustrations } from '@/ui/illustrations';
import { firstRoute } from './firstRoute';
import { screens } from './screens';

/** Services that start with the first page, in this order, without waiting for each other. */
const SERVICES: (() => unknown)[] = [
  handleCachedCredential,
  handlePublicKey,
  handleLocalPublicKey,
  handleCheckHasAccessToken,
  listenNotification,
  setAppSessionInit,
  mixpanelSetLoggingEnable,
  () => adjustConfigInit(handleDeepLink),
  setInAppMessage,
  AppboyInitialScript,
  handleRollback,
  watchTimeZone,
];

/** How long the splash screen waits for analytics to identify the user. */
const IDENTITY_TIMEOUT_MS = 3000;

/** Resumes or ends the stored session, starts the services, and shows the first page. */
export const startUp = async (showFirstPage: () => void) => {
  void checkVersionApp();
  void checkMaintenance();
  const fonts = attempt(loadFonts);
  await restored;
  await removeAuthorizationStorage().catch(reportError);
  await fonts;
  await attempt(() => loadPage(firstRoute(store.getState())));
  showFirstPage();
  await Promise.race([attempt(runMixpanel), wait(IDENTITY_TIMEOUT_MS)]);
  SERVICES.forEach(attempt);
  SplashScreen.hide();
  SIGN_IN_PAGES.forEach((name) => void attempt(() => loadPage(name)));
  void attempt(loadIllustrations);
};

/** Preloaded while the user is busy with the first page. */
const SIGN_IN_PAGES: RouteName[] = ['Login', 'pinRegistration'];
const loadPage = (name: RouteName) => screens[name].load();

const checkMaintenance = async () => {
  const reply = await getMaintenanceInfo().catch(() => undefined);
  if (reply?.data?.is_maintenance === 1) openMaintenanceBottomSheetAlert();
};

/** A service that fails to start is reported and blocks nothing. */
const attempt = async (start: () => unknown) => {
  try {
    await start();
  } catch (failure) {
    await reportError(failure);
  }
};
