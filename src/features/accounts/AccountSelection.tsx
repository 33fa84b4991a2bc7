import type { AccountEntry } from '@/model/account';
import { balanceParser } from '@/pure/money';
import { numberWithCommas } from '@/pure/numbers';
import { BRAZE_LOGS, brazeLog } from '@/services/analytics';
import { reset, useParams } from '@/services/navigation';
import { accountChanger, executeBranchCallback } from '@/services/session';
import { useAppSelector } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { behindLoader } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { AccountTag } from '@/ui/AccountTag';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/Page';
import { Pressable } from '@/ui/Pressable';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/useBackPress';

/** After a sign-in: the account to trade with. */
const AccountSelection = () => {
  const styles = useStyles();
  const { packLogic } = useParams<'AccountSelection'>();
  const { demo_accounts = [], live_accounts = [] } = useAppSelector(userSelector);
  useBackPress(true, () => {});

  const choose = async (entry: AccountEntry) => {
    if (!(await behindLoader(() => accountChanger(entry, { isReal: true })))) return;
    void storeActivityLog({ act: ACTIVITY_TYPE.login, typ: ACTIVITY_CLASS.usr, st: ACTIVITY_STATUS.success });
    brazeLog(BRAZE_LOGS.homeScreenView);
    reset('Dashboard');
    packLogic?.();
    executeBranchCallback();
  };

  return (
    <Page>
      {[...demo_accounts, ...live_accounts].filter(isOpen).map((entry) => (
        <Pressable
          key={entry.account}
          role="button"
          onPress={() => choose(entry)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Card style={styles.card}>
            <Label bold size={14} color="dark1" style={styles.number}>
              {entry.account}
            </Label>
            <AccountTag
              {...(entry.demo_id
                ? { label: 'DEMO', color: 'greenDemo' }
                : { label: 'LIVE', color: 'yellowLive' })}
            />
            <Label medium style={styles.balance}>
              {numberWithCommas(balanceParser(Number(entry.portofolio_info?.balance ?? 0)))}
            </Label>
          </Card>
        </Pressable>
      ))}
    </Page>
  );
};

export default AccountSelection;

/** Its application has been approved. */
const isOpen = ({ status_code }: AccountEntry) => status_code !== 'process' && status_code !== 'incomplete';

const useStyles = createUseStyles(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: wp(12), marginTop: wp(14), padding: wp(16) },
  number: { flex: 1 },
  balance: { width: wp(84), textAlign: 'right' },
  pressed: { opacity: 0.6 },
}));
