import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { wait } from '@/platform/wait';
import { changeDataCheckPassword, changeDataRequest } from '@/services/api/user';
import { navigate } from '@/services/navigation';
import { submitRequest } from '@/services/request/submit';
import { useAppSelector } from '@/store';
import type { ChangeData } from '@/store/general';
import { closeChangeEmailPhoneModal, setChangeEmailPhoneModal } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { InputText2 } from '@/ui/fields/InputText2';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { TAP_GUARD_MS } from '@/ui/TapGuard';
import { useBackPress } from '@/ui/page/useBackPress';
import { requireStatusOk } from './requireStatusOk';

export const CHANGE_TITLES = { email: 'Ubah Alamat Email', phone: 'Ubah Nomor Telepon' };

const textOf = ({ flow, step }: ChangeData) => {
  if (step === 'otpVerification')
    return flow === 'phone'
      ? 'Nomor handphone baru Anda belum terverifikasi. Segera lakukan verifikasi via OTP menggunakan nomor baru.'
      : 'Alamat email baru Anda belum terverifikasi. Segera lakukan verifikasi via OTP menggunakan email baru.';
  return flow === 'phone' && step === 'firstInputPassword'
    ? 'Perlu diingat, bila nomor handphone diubah maka semua E-Wallet yang telah terhubung akan terputus dan perlu dihubungkan ke nomor handphone baru.\n\nBila sudah yakin, masukkan password QIVA untuk lanjut.'
    : 'Masukkan password QIVA untuk lanjut.';
};

/** Asks for the password before each of the two one-time codes of a new e-mail address or phone number. */
export const ChangeEmailPhoneBottomSheet = () => {
  const change = useAppSelector(({ generalReducer }) => generalReducer.changeEmailPhoneBottomSheet);
  return change.visible && <Step key={change.step} change={change} />;
};

const Step = ({ change }: { change: ChangeData }) => {
  const { flow, step, id, newData } = change;
  const styles = useStyles();
  const { email, mobile_phone } = useAppSelector(userSelector).personal_info ?? {};
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [isBusy, setBusy] = useState(false);
  const isNotice = step === 'otpVerification';
  const what = flow === 'email' ? 'Email' : 'Phone';
  const close = () => closeChangeEmailPhoneModal({ id, step });
  useBackPress(true, () => {});

  // A reply counts only while the sheet is open with the password that was sent.
  const shownPassword = useRef<string>(undefined);
  useEffect(() => {
    shownPassword.current = password;
    return () => {
      shownPassword.current = undefined;
    };
  }, [password]);
  const isCurrent = () => shownPassword.current === password;

  const requestChangeData = () =>
    submitRequest(
      () =>
        requireStatusOk(
          changeDataRequest({
            attribute_key: flow,
            old_value: String((flow === 'email' ? email : mobile_phone) ?? ''),
          }),
        ),
      {
        onDone: ({ data }) => {
          if (!data?.detail) return;
          closeChangeEmailPhoneModal({ id: data.detail.id, step });
          navigate('NewOtp', { otpMode: `firstOtpChange${what}` });
        },
      },
      isCurrent,
    );

  const checkPassword = async () => {
    if (isBusy) return;
    setBusy(true);
    const outcome = await submitRequest(
      () => requireStatusOk(changeDataCheckPassword({ password })),
      { onRefused: setError },
      isCurrent,
    );
    if (outcome.end === 'done' && isCurrent()) {
      setError('');
      if (step === 'firstInputPassword') await requestChangeData();
      else setChangeEmailPhoneModal({ step: 'otpVerification', newData });
    }
    // The second tap of a double tap would count as another wrong password.
    if (outcome.end === 'refused') await wait(TAP_GUARD_MS);
    setBusy(false);
  };

  const next = () => {
    if (!isNotice) return void checkPassword();
    close();
    navigate('NewOtp', { otpMode: `lastOtpChange${what}` });
  };

  return (
    <Sheet
      visible
      name={CHANGE_TITLES[flow]}
      onClose={close}
      bar={<VariantButton noGradient label="Lanjut" isSubmitting={isBusy} onPress={next} />}
    >
      <View style={styles.intro}>
        <Illustration name={isNotice ? 'code' : 'pinNeeded'} height={120} />
        <Label center size={13} line={21}>
          {textOf(change)}
        </Label>
      </View>
      {!isNotice && (
        <InputText2
          secureTextEntry
          showPassword
          testID="inp_acc_password"
          aria-label="Password"
          autoCapitalize="none"
          autoComplete="current-password"
          value={password}
          error={error}
          onChangeText={setPassword}
          onSubmitEditing={next}
        />
      )}
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ intro: { alignItems: 'center', gap: wp(12) } }));
