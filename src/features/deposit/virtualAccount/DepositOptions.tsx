import { Pending } from '@/features/funds/shared/Pending';
import type { HowToDepositConfig } from '@/model/guide';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate, useParams } from '@/services/navigation';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { Heading } from '../parts';
import { useGuide } from '../useGuide';

type VaBankGuide = NonNullable<HowToDepositConfig['virtual_account']>['guide'][string];

const PANEL_NAMES = new Map([
  ['bca', 'BCA'],
  ['cimb niaga', 'CIMB'],
  ['mandiri', 'Mandiri'],
  ['bni', 'BNI'],
  ['sinarmas', 'Sinarmas'],
  ['ccb', 'CCB'],
]);
const getPanelName = (bankName?: string) => PANEL_NAMES.get(bankName?.toLowerCase() ?? '') ?? 'Other Bank';

/** Asks from which bank the client will pay. */
export default function DepositOptions() {
  const { liveId, account } = useParams<'DepositOptions'>();
  const guide = useGuide(account);

  const choose = ({ id, bank_name, instructions }: VaBankGuide) => {
    navigate('DepositVA', { itemDropdown: instructions, bankId: id, liveId });
    trackMixpanelPage(`Deposit Create VA ${getPanelName(bank_name)}`);
  };

  return (
    <Page>
      <Heading>Sumber Dana Anda</Heading>
      {!guide.data && <Pending load={guide} blocks={[56, 56, 56, 56]} />}
      {Object.values(guide.data?.virtual_account?.guide ?? {}).map((bank, index) => (
        <BankTile key={index} bank={bank} onPress={() => choose(bank)} />
      ))}
    </Page>
  );
}

const BankTile = ({ bank, onPress }: { bank: VaBankGuide; onPress: () => void }) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const isOther = bank.bank_full_name === 'Bank Lainnya';
  return (
    <Pressable
      role="button"
      aria-label={bank.bank_full_name}
      testID={`bank_${bank.bank_name?.replace(' ', '_')}`}
      onPress={onPress}
      style={styles.place}
    >
      <Card style={styles.tile}>
        <SvgImage
          fullUri={bank.bank_image_url}
          width={wp(isOther ? 32 : 112)}
          height={wp(32)}
          alt={isOther ? undefined : bank.bank_full_name}
        />
        <Label bold size={12} color="dark1" style={styles.name}>
          {isOther && bank.bank_full_name}
        </Label>
        <Icon name="chevron-right" />
      </Card>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  place: { marginTop: wp(12) },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    height: wp(56),
    paddingHorizontal: wp(14),
  },
  name: { flex: 1 },
}));
