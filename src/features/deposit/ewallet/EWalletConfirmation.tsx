import { useState } from 'react';
import { View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import { amountWithCommas } from '@/pure/money';
import { EWalletSubmitResult } from '@/services/api/deposit';
import { useLoad } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { Collapse } from '@/ui/Collapse';
import { Html } from '@/ui/html/Html';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useUnmarkedListStyles } from '../htmlStyles';
import { usePageView } from '../usePageView';

/** How the linking of an e-wallet ended. */
export default function EWalletConfirmation() {
  const styles = useStyles();
  const htmlStyles = useUnmarkedListStyles();
  const { s = '', r, bankName } = useParams<'eWalletConfirmation'>();
  usePageView('Deposit Create E-Wallet Success Linking E-Wallet', { 'E-Wallet Type': bankName });
  const result = useLoad(EWalletSubmitResult, r ? { is_success: s, reference_id: r } : null);
  const [isGuideOpen, setGuideOpen] = useState(true);

  if (result.refusal)
    return (
      <Page>
        <NoResultContent
          image="lowBalance"
          title="E-Wallet Belum Terhubung"
          subTitle={result.refusal.text}
          pageButton={{ label: 'Kembali', onPress: () => pop() }}
        />
      </Page>
    );
  if (!result.data) return <PendingPage load={result} />;
  const { bank_image, bank_name, information, ewallet, how_to_deposit } = result.data;
  return (
    <Page bar={<Button label="Lanjut" onPress={() => pop()} />}>
      <Card style={styles.card}>
        <View style={styles.provider}>
          <SvgImage fullUri={bank_image} {...styles.logo} />
          <Label bold size={16} color="liveLabel">
            {bank_name}
          </Label>
        </View>
        <Label role="heading" bold size={14} color="dark1">
          {information?.title?.id}
        </Label>
        <Label line={22}>{information?.description?.id}</Label>
      </Card>
      <Card style={styles.card}>
        <Label role="heading" bold size={14} color="dark1">
          Detail Akun
        </Label>
        <View style={[styles.ruled, styles.account]}>
          <View style={styles.name}>
            <Label>Nama</Label>
            <Label medium color="dark1">
              {ewallet?.account?.name}
            </Label>
          </View>
          <View>
            <Label>No. Handphone</Label>
            <Label medium color="dark1">
              {ewallet?.account?.phone_number}
            </Label>
          </View>
        </View>
      </Card>
      <Card style={styles.card}>
        <Label role="heading" bold center size={14} color="dark1">
          Saldo {bank_name} Anda
        </Label>
        <View style={styles.balance}>
          <Label bold center line={30} color="pendingTitle">
            IDR{' '}
            <Label bold size={20} color="mainColor">
              {amountWithCommas(ewallet?.account?.balance)}
            </Label>
          </Label>
        </View>
      </Card>
      <Collapse
        title={how_to_deposit?.name?.id ?? ''}
        isCollapse={isGuideOpen}
        onPress={() => setGuideOpen(!isGuideOpen)}
        styleBody={styles.ruled}
      >
        <Html source={how_to_deposit?.content?.id ?? ''} styles={htmlStyles} />
      </Collapse>
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(8), marginTop: wp(10), padding: wp(15) },
  provider: { flexDirection: 'row', alignItems: 'center', gap: wp(10) },
  logo: { width: wp(30), height: wp(30) },
  ruled: { borderTopWidth: 1, borderTopColor: theme.progressColor },
  account: { flexDirection: 'row', gap: wp(12), paddingTop: wp(8) },
  name: { flex: 1 },
  balance: {
    padding: wp(8),
    borderWidth: 1,
    borderRadius: wp(6),
    borderColor: theme.borderVaBg,
    backgroundColor: theme.vaNumberBg,
  },
}));
