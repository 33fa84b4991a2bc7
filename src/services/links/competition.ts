import { CLIENT_PATH } from '@/config/settings';
import { seal } from '@/pure/sealed';
import { navigate } from '@/services/navigation';
import { getAccessTokenObj } from '@/services/session';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';

export const COMPETITION_PAGE = 'trade-comp-mobile';

/** The page expects the token in its address, and the time behind a second "?". */
export const openCompetitionPage = async () => {
  const token = (await getAccessTokenObj())?.access_token;
  if (!token) return;
  const account = accountIdSelector(store.getState());
  const time = `${new Date().getDate()}${Date.now()}`;
  const url = `${CLIENT_PATH}/${COMPETITION_PAGE}?xaccess=${token}&acc=${account}?time=${time}`;
  navigate('Banner', { url: seal(url), header: undefined });
};
