import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { LeaderboardEntry } from '@/model/campaigns';
import { openCompetitionPage } from '@/services/links';
import { useAppSelector } from '@/store';
import { competitionSelector, leaderboardSelector } from '@/store/competition';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Section } from '@/ui/page/Section';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const LISTED_PLACES = 5;

/** The top ranks and the client's own, once an account has entered. */
export const HomeTradingCompetition = ({ rootStyle }: { rootStyle?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const competition = useAppSelector(competitionSelector);
  const leaderboard = useAppSelector(leaderboardSelector);
  if (!competition?.is_already_register) return null;

  const own = leaderboard?.my_data?.[0];
  const ownRank = Number(own?.rank_no);
  return (
    <View style={rootStyle}>
      <Section title="QIVA Trading Competition" link={{ label: 'Lihat Semua', onPress: openCompetitionPage }}>
        <Label size={10} color="textGrey">
          Informasi peringkat terkini berdasarkan persentase profit
        </Label>
        {leaderboard?.data?.map((entry, index) => (
          <Place key={index} entry={entry} isOwn={Number(entry.rank_no) === ownRank} />
        ))}
        {!!own?.account && (!ownRank || ownRank > LISTED_PLACES) && (
          <View style={styles.below}>
            <Place entry={own} isOwn />
          </View>
        )}
      </Section>
    </View>
  );
};

const Place = ({ entry, isOwn }: { entry: LeaderboardEntry; isOwn: boolean }) => {
  const styles = useStyles();
  const { rank_no, account, total_profit_percentage } = entry;
  const isLeader = Number(rank_no) === 1;
  const color = isOwn ? 'mainColor' : 'dark2';
  return (
    <View testID={isOwn ? 'own_place' : undefined} style={[styles.place, isOwn && styles.own]}>
      <View style={[styles.badge, (isLeader || isOwn) && styles.greenBadge]}>
        <Label bold size={11} color="white">
          {rank_no || '-'}
        </Label>
      </View>
      <Label medium color={color}>
        {account}
      </Label>
      {isLeader && <Icon name="crown" size={16} color={theme.inComplete} filled />}
      <Label color={color} style={styles.profit}>
        <Label bold color={color}>
          {total_profit_percentage}%
        </Label>{' '}
        Profit
      </Label>
    </View>
  );
};

const LINE = '#DBE0E4';

const useStyles = createUseStyles(({ wp }) => ({
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(40),
    marginTop: wp(8),
    paddingHorizontal: wp(10),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: LINE,
  },
  own: { borderColor: theme.mainColor },
  badge: {
    minWidth: wp(24),
    height: wp(24),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: wp(4),
    borderRadius: wp(12),
    backgroundColor: theme.blue1,
  },
  greenBadge: { backgroundColor: theme.mainColor },
  profit: { flex: 1, textAlign: 'right' },
  below: { marginTop: wp(10), paddingTop: wp(2), borderTopWidth: 1, borderTopColor: LINE },
}));
