import { View } from 'react-native';
import { ANALYTIC, trackEvent } from '@/services/analytics';
import { aktivasiFreeSwap, cancelFreeSwap } from '@/services/api/accounts';
import { pop } from '@/services/navigation';
import { openAlert } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useAlertedRequest } from '../useAlertedRequest';
import { accountIdOf, type ListEntry } from './menuItems';

const ALREADY_REGISTERED =
  'Saat ini Anda memiliki akun yang sudah terdaftar dalam program Free Swap. Untuk mengaktifkan Free Swap pada akun ini, Anda perlu menonaktifkan Free Swap pada akun Anda yang lain.';

/**
 * Joins or leaves Free Swap, which only one of a client's accounts can have. A success closes the account
 * list, which is out of date then.
 */
export const useFreeSwap = (isRegisterFreeSwap: boolean, closeMenu: () => void) => {
  const [activate] = useAlertedRequest(aktivasiFreeSwap, {
    successAlert: () => ({
      type: 'SUCESS_FREE_SWAP',
      description: 'Selamat! Akun Anda berhasil terdaftar program Free Swap.',
      bottomComponent: renderLimits,
    }),
    failureAlert: { type: 'FAILED_FREE_SWAP' },
    onDone: () => pop(),
  });
  const [cancel] = useAlertedRequest(cancelFreeSwap, {
    successAlert: () => ({
      type: 'SUCESS_CANCEL_FREE_SWAP',
      description:
        'Program Free Swap pada akun Anda telah dinonaktifkan. Kini Anda dapat mengaktifkan Free Swap pada akun lain.',
    }),
    failureAlert: { type: 'FAILED_CANCEL_FREE_SWAP' },
    onDone: () => pop(),
  });

  return (type: 'aktif' | 'cancel', entry: ListEntry) => {
    trackEvent(ANALYTIC.freeSwap);
    if (type === 'cancel' && !isRegisterFreeSwap) return;
    closeMenu();
    const request = { live_id: accountIdOf(entry), user_id: entry.user_id };
    if (type === 'cancel') void cancel(request);
    else if (isRegisterFreeSwap) openAlert({ type: 'FAILED_FREE_SWAP', description: ALREADY_REGISTERED });
    else void activate(request);
  };
};

const renderLimits = () => <Limits />;

const Limits = () => (
  <View style={useStyles().box}>
    <Label bold center color="dark1">
      INFORMASI PENTING
    </Label>
    <Label center>
      Program ini hanya berlaku maksimal 5 lot dan selama 5 hari perdagangan. Selebihnya Anda akan tetap
      dikenakan biaya Swap sesuai aturan berlaku.
    </Label>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  box: {
    alignSelf: 'stretch',
    gap: wp(4),
    padding: wp(12),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.softOrange,
    backgroundColor: theme.cream,
  },
}));
