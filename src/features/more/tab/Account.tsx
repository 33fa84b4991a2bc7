import { useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getProgramReferral } from '@/services/api/referral';
import { getAccountEkyc } from '@/services/api/registration';
import { getRewardMyPoints } from '@/services/api/rewards';
import { checkActiveLiveAccount, checkEmailVerification } from '@/services/guards';
import { useLoad, useOnFocus } from '@/services/hooks';
import { tracks } from '@/services/navigation/tracks';
import { getDisclaimerData, handleLogout, mapUserToRedux } from '@/services/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { setDomisiliKtpStore } from '@/store/registration';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Deferred } from '@/ui/Deferred';
import { Icon } from '@/ui/Icon';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { hasDoneTutorial, PAGE_ELEMENT, screenReferences } from '@/ui/tours';
import { ActivityLogFilter } from '../parts/ActivityLogFilter';
import { AccountHeaderCard } from './AccountHeaderCard';
import { AccountSummary } from './AccountSummary';
import { AppVersion } from '../update/AppVersion';
import { ContactCard } from './ContactCard';
import { AccountGeneralMenu, AccountPromotionMenu, SocialMediaCard } from './menus';
import { AccountSummarySkeleton, ButtonSkeleton, SubstatusEkycLoading } from './skeletons';
import { StatusEkyc } from './StatusEkyc';

const { accountScroll } = screenReferences;
const renderLogoutIcon = () => <Icon name="log-out" size={18} color={theme.red1} />;

/** The tab "Lainnya". */
const Account = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const liveId = useAppSelector((state) => activeAccountSelector(state).live_id);
  const account_mode = useAppSelector((state) =>
    activeAccountSelector(state).is_demo_account ? 'demo' : 'live',
  );
  const isPlaceholder = useAppSelector(
    (state) => !!activeAccountSelector(state).isFakeAccount && checkActiveLiveAccount(),
  );
  const ekyc = useLoad(getAccountEkyc, liveId ? { account_mode, account_id: liveId } : null);
  const referral = useLoad(getProgramReferral);
  const points = useLoad(getRewardMyPoints);
  const [isRefreshing, setRefreshing] = useState(false);
  const [isLogFilterOpen, setLogFilterOpen] = useState(false);

  const reloadStatuses = () => {
    ekyc.reload();
    referral.reload();
  };

  useOnFocus((isReturn) => {
    trackScreenView(tracks.more);
    trackMixpanelPage('Other');
    if (isReturn) {
      reloadStatuses();
      points.reload();
    }
    if (!hasDoneTutorial('ACCOUNT_INFO_TUTORIAL')) dispatch(openTutorialScreen('ACCOUNT_INFO_TUTORIAL'));
  });

  const refresh = () => {
    setRefreshing(true);
    points.reload();
    void mapUserToRedux()
      .then(reloadStatuses)
      .then(() => getDisclaimerData())
      .catch(() => {})
      .then(() => setRefreshing(false));
  };

  const logoutPress = () => {
    dispatch(setDomisiliKtpStore(0));
    void handleLogout();
  };

  const renderApplication = () => {
    if (ekyc.state === 'loading') return <SubstatusEkycLoading />;
    if (ekyc.state === 'ready' && ekyc.reply?.status) return ekyc.data && <StatusEkyc data={ekyc.data} />;
    return <View style={styles.openLive}>{isPlaceholder ? <ButtonSkeleton /> : <OpenLiveButton />}</View>;
  };

  return (
    <>
      <Page
        wide
        ref={accountScroll}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            colors={[theme.mainColor]}
            tintColor={theme.mainColor}
          />
        }
      >
        <AccountHeaderCard isPlaceholder={isPlaceholder} />
        {renderApplication()}
        {isPlaceholder ? <AccountSummarySkeleton /> : <AccountSummary />}
        <AccountPromotionMenu points={points} referralData={referral.data} />
        <Deferred>
          <AccountGeneralMenu />
          <SocialMediaCard />
          <ContactCard />
          <View style={styles.bottom}>
            <VariantButton
              noGradient
              testID="btn_log_activity"
              label="Download Log Aktivitas"
              onPress={() => setLogFilterOpen(true)}
            />
            <VariantButton
              noGradient
              testID="btn_logout"
              label={translate('logout')}
              prepend={renderLogoutIcon}
              style={styles.logout}
              labelStyle={styles.logoutLabel}
              onPress={logoutPress}
            />
            <AppVersion />
          </View>
        </Deferred>
      </Page>
      {isLogFilterOpen && <ActivityLogFilter onDismiss={() => setLogFilterOpen(false)} />}
    </>
  );
};

const OpenLiveButton = () => {
  const email = useAppSelector((state) => userSelector(state).personal_info?.email);
  return (
    <Button
      testID="btn_create_live"
      label="Buka Akun Live"
      getLayout
      layoutName={PAGE_ELEMENT.claBtn}
      onPress={() => void checkEmailVerification(email, 'CreateLiveAccountRevamp')}
    />
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  openLive: { marginTop: wp(10), paddingHorizontal: wp(20) },
  bottom: { gap: wp(12), marginTop: wp(20), paddingHorizontal: wp(20) },
  logout: { borderColor: theme.red1 },
  logoutLabel: { color: theme.red1 },
}));

export default Account;
