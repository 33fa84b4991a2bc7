import { View } from 'react-native';
import { unseal } from '@/pure/sealed';
import { useParams } from '@/services/navigation';
import { copyWithToast } from '@/services/outside';
import { Icon } from '@/ui/Icon';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The password with which an account can be watched, but not traded. */
const InvestorPassword = () => {
  const styles = useStyles();
  const { account = '', investorPassword } = useParams<'InvestorPassword'>();
  const password = unseal(investorPassword) ?? '';
  return (
    <Page white>
      <View style={styles.column}>
        <Illustration name="pinNeeded" height={130} />
        <Label center size={13} line={21}>
          Password investor hanya dapat digunakan untuk memantau aktivitas trading saja, tanpa akses untuk
          melakukan transaksi apa pun.
        </Label>
        <Label size={14} color="dark1">
          Akun Live <Label bold size={14} color="dark1">{`#${account}`}</Label>
        </Label>
        <View style={styles.box}>
          <Label selectable medium size={16} color="dark1" style={styles.password}>
            {password || '-'}
          </Label>
          <Pressable
            role="button"
            onPress={() => void copyWithToast(password, 'Password Anda telah disalin ke Clipboard')}
            style={({ pressed }) => [styles.copy, pressed && styles.pressed]}
          >
            <Label medium color="mainColor">
              Copy
            </Label>
            <Icon name="copy" size={16} color={theme.mainColor} />
          </Pressable>
        </View>
      </View>
    </Page>
  );
};

export default InvestorPassword;

const useStyles = createUseStyles(({ wp }) => ({
  column: { alignItems: 'center', gap: wp(18), paddingTop: wp(24) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingLeft: wp(16),
    borderRadius: wp(10),
    backgroundColor: theme.investorPassword,
  },
  password: { flex: 1 },
  copy: { flexDirection: 'row', alignItems: 'center', gap: wp(6), padding: wp(16) },
  pressed: { opacity: 0.6 },
}));
