import type { ReferralData } from '@/model/referral';
import type { RewardPoints } from '@/model/rewards';
import { numberWithCommas } from '@/pure/numbers';
import { navigateByReferralStatus } from '@/services/guards';
import { getProgramReferral } from '@/services/api/referral';
import { navigate } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { submitRequest } from '@/services/request/submit';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { PAGE_ELEMENT } from '@/ui/tours';
import { MenuItem } from '../parts/MenuItem';
import { MenuContainer } from './MenuContainer';
import { MoreRewardsLoading } from './skeletons';

interface PromotionMenuProps {
  points: { state: string; data?: RewardPoints; reload: () => void };
  referralData?: ReferralData;
}

export const AccountPromotionMenu = ({ points, referralData }: PromotionMenuProps) => {
  const { referral } = useAppSelector(userSelector);
  if (points.state === 'loading') return <MoreRewardsLoading />;

  const status = referralData?.process_status;
  const clients = referral?.total_client;
  const openReferral = (data?: ReferralData) =>
    data?.process_status === 'reactivation'
      ? navigate('newReferralDashboard', { referralData: data })
      : navigateByReferralStatus(data);
  // Without the record a partner would be invited to apply.
  const askAndOpenReferral = () =>
    submitRequest(
      getProgramReferral,
      { loader: true, onDone: ({ data }) => openReferral(data) },
      capturePage(),
    );
  return (
    <MenuContainer title="Program" layoutName={PAGE_ELEMENT.accountBenefit}>
      {points.state === 'failed' && <NotLoaded onRetry={points.reload} />}
      {points.state === 'ready' && points.data && (
        <MenuItem
          testID="btn_reward"
          icon="gift"
          title={translate('reward_points')}
          value={numberWithCommas(points.data.total_point)}
          onPress={() => navigate('reward')}
        />
      )}
      {!!referral?.can_be_referral && referral.process_status !== 'block' && (
        <MenuItem
          icon="users-round"
          title={translate('referral')}
          value={clients || status !== 'new' ? String(clients ?? '') : undefined}
          onPress={() => void (referralData ? openReferral(referralData) : askAndOpenReferral())}
        />
      )}
    </MenuContainer>
  );
};

export const AccountGeneralMenu = () => {
  const isPushAllowed = useAppSelector(({ generalReducer }) => generalReducer.notifPermissionAllowed);
  return (
    <>
      <MenuContainer title={translate('account')}>
        <MenuItem
          testID="btn_profile"
          icon="user-round"
          title={translate('edit_profile')}
          layoutName={PAGE_ELEMENT.editProfile}
          onPress={() => navigate('EditProfile')}
        />
        <MenuItem
          testID="btn_tambah_akun"
          icon="wallet-cards"
          title={translate('MyAccount')}
          layoutName={PAGE_ELEMENT.accountList}
          onPress={() => navigate('MyAccount')}
        />
        <MenuItem
          testID="btn_bank_information"
          icon="landmark"
          title={translate('bank_information')}
          layoutName={PAGE_ELEMENT.bankInformation}
          onPress={() => navigate('manageBankAccount')}
        />
        <MenuItem
          testID="btn_settings"
          icon="settings"
          title={translate('settings')}
          hasWarning={!isPushAllowed}
          onPress={() => navigate('settings')}
        />
        <MenuItem
          testID="btn_change_password"
          icon="lock-keyhole"
          title={translate('change_password')}
          onPress={() => navigate('ChangePassword', { type: 'normal' })}
        />
      </MenuContainer>
      <MenuContainer title={translate('qiva_help')}>
        <MenuItem
          testID="btn_support_center"
          icon="headset"
          title={translate('help')}
          description={translate('help_text')}
          layoutName={PAGE_ELEMENT.accountHelp}
          onPress={() => navigate('Help', { link: '' })}
        />
        <MenuItem
          testID="btn_tiket"
          icon="ticket"
          title={translate('Tiket')}
          description={translate('TiketDesc')}
          onPress={() => navigate('TiketHome')}
        />
      </MenuContainer>
    </>
  );
};

export const SocialMediaCard = () => (
  <MenuContainer title="Media Sosial">
    <MenuItem
      icon="share-2"
      title="Media Sosial QIVA"
      description="Ikuti QIVA di media sosial"
      onPress={() => navigate('SocialMedia')}
    />
  </MenuContainer>
);
