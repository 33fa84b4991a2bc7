import { APPLINK_PREFIX } from '@/config/constants';
import { APPLINK_PREFIX_ADJUST } from '@/config/settings';
import { reportAttribution } from '@/platform/vendors/adjust';
import { reportError } from '@/platform/vendors/errorReports';
import { removeSpecialCars } from '@/pure/texts';
import { linkNavigator } from './dispatcher';
import { decode, dropFromQuery, type LinkParams, linkWithoutKeyCodes, parseLink } from './parse';
import { proccessDloadSource, proccessSalesCode } from './source';

const PREFIXES = [APPLINK_PREFIX, APPLINK_PREFIX_ADJUST];

/** For the links that come from the system and from the attribution service. */
export const handleDeepLink = ({ url }: { url?: string }) => {
  if (!url) return;
  // Some mails encode the whole link. Any other link is decoded only after it has been split, since an
  // address in it can have a query of its own.
  const whole = /\?.*=/.test(url) ? url : decode(url);
  const link = dropFromQuery(whole, (piece) => /^(adj_fallback|adj_redirect_macos)(=|$)/.test(piece));
  handleBranchLink(link).catch(reportError);
  reportAttribution('open_url', { url: linkWithoutKeyCodes(link) });
};

const handleBranchLink = async (link: string) => {
  const { base, params } = parseLink(link);
  await proccessSalesCode(params);
  proccessDloadSource(params);
  if (PREFIXES.some((prefix) => base.includes(prefix))) appLinkRedirect(link);
  else linkNavigator(removeSpecialCars(params.$deeplink_path), withoutFirstAmp(params));
};

/** Mails write the "&" of a link as "&amp;". */
const withoutFirstAmp = (params: LinkParams): LinkParams =>
  JSON.parse(JSON.stringify(params).replace('amp;', ''));

/** Opens the page that an app link or an attribution link names. False when it names none. */
export const appLinkRedirect = (link?: string | null) => {
  if (typeof link !== 'string') return false;
  const { base, params } = parseLink(link);
  const prefix = PREFIXES.find((one) => base.includes(one));
  return !!prefix && linkNavigator(removeSpecialCars(base.split(prefix)[1]), params);
};
