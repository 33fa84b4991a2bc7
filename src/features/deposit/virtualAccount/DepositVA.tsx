import { View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import { storeVA } from '@/services/api/deposit';
import { useLoad } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { copyWithToast } from '@/services/outside';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { Html } from '@/ui/html/Html';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { DetailDeposit } from '../DetailDeposit';
import { useNoteStyles } from '../htmlStyles';
import { DetailRow, Heading, PaymentNumber } from '../parts';

/** The client's virtual account for one bank, and how to pay into it. */
export default function DepositVA() {
  const styles = useStyles();
  const noteStyles = useNoteStyles();
  const { itemDropdown, bankId, liveId } = useParams<'DepositVA'>();
  // A bank's id can be 0.
  const load = useLoad(storeVA, bankId != null && liveId ? { bank_id: bankId, live_id: liveId } : null, {
    perAccount: false,
  });

  if (load.state !== 'ready') return <PendingPage load={load} blocks={[200, 20, 50, 50, 50]} />;
  const { data } = load;
  const isOtherBank = !data?.is_bank_destination_same;
  const note = data?.deposit_note?.id;
  return (
    <Page bar={<Button label="Selesai" testID="btn_Selesai" onPress={() => navigate('DepositScreen')} />}>
      <Card style={styles.card}>
        <PaymentNumber
          label="Nomor Virtual Account"
          number={data?.virtual_account_number}
          testID="vaNumber_value"
          onCopy={() => copyWithToast(data?.virtual_account_number, 'Nomor Virtual Account berhasil disalin')}
        />
        {isOtherBank && (
          <>
            <View style={styles.hint}>
              <Icon name="info" size={14} color={theme.blue1} />
              <Label size={10} color="blue1">
                Gunakan menu transfer antar bank/bank lain
              </Label>
            </View>
            <DetailRow title="Bank Tujuan" testID="value_bankDestination" isFirst>
              {data?.bank_name}
            </DetailRow>
            <DetailRow title="Kode Bank (Jika Diminta)" testID="value_bankCode">
              {data?.bank_code}
            </DetailRow>
          </>
        )}
        <DetailRow title="Nama Akun" testID="value_accountName" isFirst={!isOtherBank}>
          {data?.virtual_account_name}
        </DetailRow>
      </Card>
      {!!note && <Html source={note} styles={noteStyles} />}
      <Heading>Cara Pembayaran</Heading>
      <DetailDeposit item={itemDropdown} />
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(16), padding: wp(14), paddingBottom: wp(4) },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    marginBottom: wp(6),
  },
}));
