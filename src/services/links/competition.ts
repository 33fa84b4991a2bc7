import { CLIENT_PATH } from '@/config/settings';
import { cacheBuster } from '@/pure/ids';
import { seal } from '@/pure/sealed';
import { navigate } from '@/services/navigation';
import { getAccessTokenObj } from '@/services/session';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';

export const COMPETITION_PAGE = 'trade-comp-mobile';

/** The page expects the token in its address. */
export const openCompetitionPage = async () => {
  const token = (await getAccessTokenObj())?.access_token;
  if (!token) return;
  const account = accountIdSelector(store.getState());
  const url = `${CLIENT_PATH}/${COMPETITION_PAGE}?xaccess=${token}&acc=${account}${cacheBuster()}`;
  navigate('Banner', { url: seal(url), header: undefined });
};
