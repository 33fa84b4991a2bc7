import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import { openUrl } from '@/platform/linking/openUrl';
import { WebFrame } from '@/platform/views/WebFrame';
import { isSafePage } from '@/platform/linking/webPages';
import { unseal } from '@/pure/sealed';
import { COMPETITION_PAGE } from '@/services/links';
import { navigate, useParams } from '@/services/navigation';
import { openOtherApp } from '@/services/outside';
import { useAppSelector } from '@/store';
import { competitionSelector } from '@/store/competition';
import { Button } from '@/ui/buttons/Button';
import { PageBar } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { theme } from '@/ui/theme';
import { CompetitionSheets } from './competition/CompetitionSheets';
import { useRegistration } from './competition/useRegistration';

const VPS_PAGE = 'nimbo-vps-mobile';
const EXTERNAL_PAGE = `${CLIENT_PATH}/clientarea/kejutan-trading-info`;

/** A promotion's web page. Those of the VPS and the competition get a button. */
const Banner = () => {
  const { url, header } = useParams<'Banner'>();
  const address = (typeof url === 'string' ? url : unseal(url)) ?? '';
  const competition = useAppSelector(competitionSelector);
  const registration = useRegistration();

  const isVps = address.includes(VPS_PAGE);
  const isIn = Boolean(competition?.is_already_register);
  const hasCompetitionButton =
    address.includes(COMPETITION_PAGE) && isIn !== Boolean(competition?.is_allow_register);
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        {isSafePage(address) && <Promotion key={address} address={address} headers={unseal(header)} />}
      </View>
      {(isVps || hasCompetitionButton) && (
        <PageBar>
          {isVps && <Button label="Aktifkan Nimbo VPS" onPress={() => navigate('NimboVps')} />}
          {hasCompetitionButton && (
            <Button
              label={isIn ? 'Trading Sekarang' : 'Daftar Sekarang'}
              isSubmitting={registration.isStarting}
              onPress={isIn ? () => navigate('Market') : registration.start}
            />
          )}
        </PageBar>
      )}
      <CompetitionSheets registration={registration} />
    </View>
  );
};

export default Banner;

const Promotion = ({ address, headers }: { address: string; headers?: Record<string, string> }) => {
  const [isLoading, setLoading] = useState(true);
  const endLoading = () => setLoading(false);

  // The web view reports an address several times for one arrival.
  const current = useRef('');
  const onNavigate = (next: string) => {
    if (next !== current.current && next.includes(EXTERNAL_PAGE)) void openUrl(next);
    current.current = next;
  };
  const arrive = useEffectEvent(() => onNavigate(address));
  useEffect(() => arrive(), []);

  return (
    <>
      <WebFrame
        address={address}
        title="Promo"
        headers={headers}
        onNavigate={onNavigate}
        onAppsLink={openOtherApp}
        onLoad={endLoading}
        onFailure={endLoading}
      />
      {isLoading && <BaseLoader loaderRoot={StyleSheet.absoluteFill} />}
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
