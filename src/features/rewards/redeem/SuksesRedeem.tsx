import { View } from 'react-native';
import { isOpen, navigate, popToTop } from '@/services/navigation';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { LiveLabel } from '@/ui/LiveLabel';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';

/** Doesn't lead back to the confirmation, where the points could be spent again. */
const finish = () => {
  if (!isOpen('reward')) popToTop();
  navigate('reward');
};

const SuksesRedeem = () => {
  const styles = useStyles();
  useBackPress(true, finish);
  return (
    <Page dark>
      <View style={styles.message}>
        <Illustration name="redeemed" />
        <LiveLabel role="heading" bold center size={20} color="mainColor">
          Penukaran Reward Berhasil
        </LiveLabel>
        <Label center size={13} line={22} color="white">
          Permohonan penukaran Rewards Anda sedang kami proses dan akan dikirim dalam waktu maksimal 20 hari
          kerja.
        </Label>
        <Button label={translate('backToReward')} onPress={finish} rootStyle={styles.button} />
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: wp(14), paddingTop: wp(48) },
  button: { marginTop: wp(20) },
}));

export default SuksesRedeem;
