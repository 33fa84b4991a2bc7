import { View } from 'react-native';
import { IBDASHBOARD_NAME, IBDASHBOARD_URL } from '@/config/settings';
import { openOutside } from '@/services/outside';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { MessageText, MessageTitle } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const BENEFITS = [
  'Informasi lengkap di satu tempat',
  'Rincian statistik client & leads',
  'Dapatkan rebate harian',
  'Kemudahan penarikan rebate',
];

const openDashboard = () => openOutside(IBDASHBOARD_URL);

/** Where an active partner lands: it leads to the dashboard on the web. */
export default function IBDashboard() {
  const styles = useStyles();
  return (
    <Page white>
      <View style={styles.content}>
        <MessageTitle size={16}>Nikmati Kemudahan Dashboard Referral QIVA Baru!</MessageTitle>
        <MessageText small>
          QIVA berikan tampilan dashboard baru sebagai tools yang semakin memudahkan bagi para Referral.
        </MessageText>
        <View style={styles.benefits}>
          {BENEFITS.map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <Icon name="circle-check" size={18} color={theme.mainColor} />
              <Label medium>{benefit}</Label>
            </View>
          ))}
        </View>
        <Illustration name="webDashboard" height={160} />
        <Button label="Lihat Dashboard Referral" onPress={() => void openDashboard()} />
        <Pressable role="link" hitSlop={10} onPress={() => void openDashboard()}>
          <Label bold center size={12} line={24} color="mainColor">
            {IBDASHBOARD_NAME}
          </Label>
        </Pressable>
      </View>
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: wp(12), paddingTop: wp(24) },
  benefits: { gap: wp(8) },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
}));
