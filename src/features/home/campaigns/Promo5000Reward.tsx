import { View } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import type { PromoProgress } from '@/model/campaigns';
import { numberWithCommas } from '@/pure/numbers';
import { joinTexts } from '@/pure/texts';
import { trackMixpanelButton } from '@/services/analytics';
import { navigate } from '@/services/navigation';
import { createUseStyles } from '@/ui/styles';
import { CampaignCard, CampaignTitle } from './CampaignCard';
import { LotProgress } from './LotProgress';
import { lotText, wholePercent } from './progress';

const TARGET_LOTS = 10;

const openUrl = () => {
  trackMixpanelButton({
    buttonPageName: 'Promo Point',
    buttonName: 'Click Progress Bar',
    buttonType: 'Card',
  });
  navigate('StaticWebview', { url: `${CLIENT_PATH}/promo-point-mobile` });
};

/** The account's progress through the promo's lot steps. */
export const Promo5000Reward = ({ promo }: { promo?: PromoProgress }) => {
  const styles = useStyles();
  if (promo?.has_campaign_promo_journey !== true || !promo.participant) return null;
  const { remaining_days: days, total_lot, progress_bar_percent } = promo.participant;
  if (days === 0) return null;

  const isDone = days < 1 || total_lot >= TARGET_LOTS;
  const text = isDone ? 'Selesai!' : `${days} hari lagi`;
  const percent = wholePercent(progress_bar_percent);
  const checkpoints = (promo.progress ?? []).map((step) => ({
    isReached: step.step_passed,
    lots: String(step.step_lot),
    unit: step.step_title,
    points: numberWithCommas(step.reward_point),
  }));
  return (
    <CampaignCard
      name={joinTexts(': ', promo.title, `${lotText(total_lot)} lot, ${text}`)}
      tint="rgba(75, 219, 154, 0.4)"
      onPress={openUrl}
    >
      <CampaignTitle
        title={promo.title}
        tagline="Trading lebih banyak & dapatkan total 5,000 Poin Rewards"
        chip={{ text, isGreen: isDone, icon: isDone ? 'circle-check' : 'clock', isItalic: days >= 1 }}
      />
      <View style={styles.row}>
        <LotProgress
          percent={percent}
          lots={percent ? lotText(total_lot) : undefined}
          checkpoints={checkpoints}
        />
      </View>
    </CampaignCard>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ row: { flexDirection: 'row', paddingRight: wp(10) } }));
