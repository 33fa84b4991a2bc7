import { reportError } from '@/platform/vendors/errorReports';
import { wait } from '@/platform/wait';
import { navigationRef } from '@/services/navigation';
import { PAGES, type PageKey } from './pages';
import type { LinkParams } from './parse';
import { closeLinkedAlert } from './waiting';

const SERVICE_PARAMS = [
  '$deeplink_path',
  'adj_fallback',
  'adj_t',
  'adjust_t',
  'adj_redirect',
  'adj_redirect_macos',
  'adjust_iredirect',
  'adjust_notrack',
  'adjust_reftag',
];

const isPageKey = (page: string): page is PageKey => Object.hasOwn(PAGES, page);

const removeBranchProperty = (params: LinkParams): LinkParams =>
  Object.fromEntries(Object.entries(params).filter(([name]) => !SERVICE_PARAMS.includes(name)));

/** Starts the action of a page key. False for an unknown one. */
export const linkNavigator = (page: string, params: LinkParams = {}) => {
  if (!isPageKey(page)) return false;
  const open = async () => {
    // The link that started the app can arrive before the first page has mounted.
    while (!navigationRef.isReady()) await wait(50);
    closeLinkedAlert();
    await PAGES[page](removeBranchProperty(params));
  };
  open().catch(reportError);
  return true;
};
