export { COMPETITION_PAGE, openCompetitionPage } from './competition';
export { appLinkRedirect, handleDeepLink } from './intake';
export { parseLink } from './parse';
