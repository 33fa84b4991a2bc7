import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { QobChallengeProgress } from '@/model/campaigns';
import { isYes } from '@/pure/forms';
import { joinTexts } from '@/pure/texts';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { getQobChallengeDatasSelector, getQobChallengeStatusSelector } from '@/store/challenge';
import { IconButton } from '@/ui/buttons/IconButton';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { gradients } from '@/ui/theme';
import { hideQobChallenge } from '../loads';
import { CampaignCard, CampaignName, CampaignTitle } from './CampaignCard';
import { LotProgress } from './LotProgress';
import { lotSideConverter, lotText, wholePercent } from './progress';

const NAME = 'QIVA Trading Challenge';
const TINT = 'rgba(105, 175, 253, 0.35)';
const TARGET_LOTS = 5;
const EXPRESSIONS = [
  'mascotAsleep',
  'mascotAwake',
  'mascotContent',
  'mascotSmiling',
  'mascotWinking',
  'mascotLaughing',
  'mascotCheering',
] as const;

const clickStartChallenge = () => {
  trackMixpanelPage(NAME);
  navigate('StaticQobWebview');
};

/** The trading challenge: an invitation, then the progress until the client hides it. */
export const QobChallenge = () => {
  const { internal_code, result_data } = useAppSelector(getQobChallengeStatusSelector);
  const { status, data } = useAppSelector(getQobChallengeDatasSelector);
  if (internal_code === 'eligible') return <Invitation />;
  if (internal_code !== 'already_registered' || isYes(result_data?.is_hide_to_client)) return null;
  return status === 1 && data ? <Progress {...data} /> : null;
};

/** The whole card is the button, since buttons can't be nested. */
const Invitation = () => {
  const styles = useStyles();
  return (
    <CampaignCard name={`${NAME}: Ikuti Challenge`} tint={TINT} onPress={clickStartChallenge}>
      <View style={styles.row}>
        <Illustration name="mascotWithTrophy" height={68} />
        <View style={styles.invitation}>
          <CampaignName name={NAME} sparkles />
          <Label size={10}>
            {
              'Menangkan 2500 Poin Rewards\nhanya dengan trading s.d 5 lot side.\nIkuti Trading Challenge sekarang!'
            }
          </Label>
          <LinearGradient
            testID="btn_submit_qob"
            colors={gradients.green}
            {...gradients.position.greenButton}
            style={styles.button}
          >
            <Label bold size={11} color="white">
              Ikuti Challenge
            </Label>
          </LinearGradient>
        </View>
      </View>
    </CampaignCard>
  );
};

const Progress = (progress: QobChallengeProgress) => {
  const styles = useStyles();
  const { percentage_progress, total_lot_side_occured: lots, days_left, badge_title } = progress;
  const isDone = percentage_progress === 100;
  const chip = isDone
    ? { text: 'Misi Berhasil!', isGreen: true }
    : ({ text: badge_title, isGreen: days_left < 1, icon: 'clock' } as const);
  const shownLots = lotText(Math.min(lots, TARGET_LOTS));
  const checkpoints = (progress.target_lot_breakdown ?? []).map(({ is_achieve, label }) => {
    const [first, second] = (label ?? '').trim().split(/\s+/);
    return { isReached: is_achieve, lots: first, unit: second };
  });
  return (
    <CampaignCard
      name={joinTexts(', ', `${NAME}: ${shownLots} lot`, chip.text)}
      tint={TINT}
      onPress={isDone ? undefined : clickStartChallenge}
    >
      <CampaignTitle
        title="Trading Challenge"
        sparkles
        tagline="Trading & dapatkan total 2500 Poin Rewards"
        chip={chip}
      >
        {isDone && <IconButton icon="x" name="Sembunyikan challenge" size={16} onPress={hideQobChallenge} />}
      </CampaignTitle>
      <View style={styles.row}>
        <Illustration name={EXPRESSIONS[lotSideConverter(lots)]!} height={56} />
        <LotProgress
          dark
          percent={wholePercent(percentage_progress)}
          lots={shownLots}
          checkpoints={checkpoints}
        />
      </View>
    </CampaignCard>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(2), paddingRight: wp(6) },
  invitation: { flex: 1, alignItems: 'flex-start', gap: wp(4), paddingLeft: wp(6) },
  button: { marginTop: wp(4), paddingHorizontal: wp(14), paddingVertical: wp(7), borderRadius: wp(8) },
}));
