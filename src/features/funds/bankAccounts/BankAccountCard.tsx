import { View } from 'react-native';
import type { BankAccountRecord } from '@/model/funds';
import { joinTexts } from '@/pure/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { COMMISSION } from '../shared/RekeningReferralComponent';
import { commissionStatusOf } from './InformationBankModal';

const MAX_DIGITS = 17;

export const BankAccountCard = ({ bank, onDelete }: { bank: BankAccountRecord; onDelete: () => void }) => {
  const styles = useStyles();
  const number = String(bank.bank_account_no ?? '');
  return (
    <Card style={styles.card}>
      <Label bold size={13} color="dark1">
        {joinTexts(
          ' ',
          bank.bank_name && `(${bank.bank_name})`,
          number.length < MAX_DIGITS ? number : `${number.slice(0, MAX_DIGITS)}....`,
        )}
      </Label>
      <Label bold>{bank.bank_account_name}</Label>
      <View style={styles.bottom}>
        <View style={styles.details}>
          <Label size={11} color="textGrey">
            {bank.bank_branch}
          </Label>
          <Label size={11} color="textGrey">
            {bank.bank_account_type_name}
          </Label>
        </View>
        {commissionStatusOf(bank) === COMMISSION.active && <Pill label="Rekening Referral" color="blue1" />}
        <IconButton
          icon="trash"
          name={joinTexts(' ', 'Hapus rekening', bank.bank_name, number)}
          size={24}
          color={theme.red1}
          onPress={onDelete}
        />
      </View>
    </Card>
  );
};

export const ManageBankLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      {[0, 1, 2].map((card) => (
        <Card key={card} style={styles.card}>
          <LoadingPlaceholder loopingCounts={2} style={styles.bar} />
          <View style={styles.bottom}>
            <View style={styles.details}>
              <LoadingPlaceholder loopingCounts={2} style={[styles.bar, styles.shortBar]} />
            </View>
            <LoadingPlaceholder style={styles.icon} />
          </View>
        </Card>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(14), padding: wp(16) },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', gap: wp(12), marginTop: wp(6) },
  details: { flex: 1 },
  bar: { width: wp(200), height: wp(12) },
  shortBar: { width: wp(90) },
  icon: { alignSelf: 'flex-end', width: wp(24), height: wp(24) },
}));
