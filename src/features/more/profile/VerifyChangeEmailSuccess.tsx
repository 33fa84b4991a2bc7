import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { ApiReply, Id } from '@/model/api';
import { phoneOnly } from '@/pure/texts';
import { changeDataCheckEmail, changeDataCheckPhone, changeDataSubmitLastStep } from '@/services/api/user';
import { useSubmit } from '@/services/hooks';
import { getCurrentRoute, reset, useParams } from '@/services/navigation';
import type { Outcome } from '@/services/request/settle';
import { clearInternalSession, mapUserToRedux } from '@/services/session';
import { store } from '@/store';
import { behindLoader, openChangeEmailPhoneModal, setChangeEmailPhoneModal } from '@/store/overlays';
import { setUserLoginData } from '@/store/session';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { InputText2 } from '@/ui/fields/InputText2';
import { Message } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { CHANGE_TITLES } from './ChangeEmailPhoneBottomSheet';
import { requireStatusOk } from './requireStatusOk';

const TEXTS = {
  email: {
    field: 'Alamat Email Baru ',
    description: 'Alamat email Anda di QIVA sudah bisa diganti. Silakan isi alamat email baru.',
    changed: 'Alamat Email Anda\nBerhasil Diubah',
    unchanged: 'Alamat Email Anda\nBelum Diubah',
  },
  phone: {
    field: 'Nomor Handphone Baru ',
    description: 'Nomor handphone Anda di QIVA sudah bisa diganti. Silakan isi nomor handphone baru.',
    changed: 'Nomor Handphone Anda\nBerhasil Diubah',
    unchanged: 'Nomor Handphone Anda\nBelum Diubah',
  },
};

interface StepProps {
  flow: 'email' | 'phone';
  request_id: Id;
}

/** After the first one-time code, takes the new address or number. After the second, saves the change. */
const VerifyChangeEmailSuccess = () => {
  const styles = useStyles();
  const { otpMode: flow = 'email', step, request_id = '' } = useParams<'verifyChangeEmailSuccess'>();
  const isLast = step === 'lastStep';
  useHeader({ title: CHANGE_TITLES[flow], backShow: !isLast });
  useBackPress(true, () => {});
  const Step = isLast ? Completion : NewValue;
  return (
    <Page>
      <View style={isLast ? styles.middle : styles.top}>
        <Step flow={flow} request_id={request_id} />
      </View>
    </Page>
  );
};

const NewValue = ({ flow, request_id }: StepProps) => {
  const styles = useStyles();
  const [newData, setNewData] = useState('');
  const [error, setError] = useState('');
  const [check, isChecking] = useSubmit(
    () =>
      flow === 'email'
        ? changeDataCheckEmail({ email: newData || false, request_id })
        : changeDataCheckPhone({ phone: newData || false, request_id }),
    {
      onRefused: setError,
      onDone: () => {
        setError('');
        setChangeEmailPhoneModal({ step: 'lastInputPassword', newData });
        openChangeEmailPhoneModal({ flow });
      },
    },
  );
  return (
    <Message
      picture={{ name: 'codeRight', height: 130 }}
      title={'Nomor Handphone\nBerhasil Diverifikasi'}
      text={TEXTS[flow].description}
    >
      <InputText2
        testID="inp_verification_data"
        label={TEXTS[flow].field}
        keyboardType={flow === 'email' ? 'email-address' : 'phone-pad'}
        autoCapitalize="none"
        autoCorrect={false}
        value={newData}
        error={error}
        onChangeText={(text) => setNewData(flow === 'email' ? text : phoneOnly(text))}
        onSubmitEditing={() => void check()}
        rootStyle={styles.value}
      />
      <Button label="Lanjut" isSubmitting={isChecking} onPress={() => void check()} />
    </Message>
  );
};

/** The session belonged to the former address. */
const signInAgain = async () => {
  reset('Login');
  await clearInternalSession();
};

const showProfile = async () => {
  await mapUserToRedux().catch(() => {});
  if (getCurrentRoute()?.name === 'verifyChangeEmailSuccess') reset('EditProfile');
};

/** Makes the login page offer the new address, not that of the last sign-in. */
const offerAddress = () => {
  const { generalReducer, authorizationReducer } = store.getState();
  const { isAgreeToRemember: checkboxValue } = authorizationReducer.userLoginData;
  store.dispatch(
    setUserLoginData({ email: generalReducer.changeEmailPhoneBottomSheet.newData, checkboxValue }),
  );
};

/** Sends the change as soon as the page opens, and says how that ended. */
const Completion = ({ flow, request_id }: StepProps) => {
  const [end, setEnd] = useState<Outcome<ApiReply>['end'] | 'unsent'>();
  const [finish, isFinishing] = useSubmit(() => requireStatusOk(changeDataSubmitLastStep({ request_id })), {
    loader: true,
    onSettled: (outcome) => {
      if (outcome.end === 'done' && flow === 'email') offerAddress();
      // The second attempt is refused when the first was carried out without a reply.
      setEnd((before) => (before === 'unknown' && outcome.end === 'refused' ? before : outcome.end));
    },
  });
  const begin = useEffectEvent(() => void finish().then((outcome) => outcome ?? setEnd('unsent')));
  useEffect(() => begin(), []);

  if (!end) return null;

  if (end === 'done')
    return (
      <Message picture={{ name: 'success' }} title={TEXTS[flow].changed}>
        <Button
          label="Selesai"
          onPress={() => void behindLoader(flow === 'email' ? signInAgain : showProfile)}
        />
      </Message>
    );
  return (
    <Message
      picture={{ name: 'failure' }}
      title={end === 'unknown' ? 'Perubahan Anda\nBelum Dapat Dipastikan' : TEXTS[flow].unchanged}
      text="Coba lagi, atau periksa data Anda di halaman Profil."
    >
      <Button label="Coba Lagi" isSubmitting={isFinishing} onPress={() => void finish()} />
      <VariantButton
        noGradient
        label="Ke Halaman Profil"
        disabled={isFinishing}
        onPress={() => void behindLoader(showProfile)}
      />
    </Message>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  top: { marginTop: wp(24) },
  value: { marginTop: wp(6), marginBottom: wp(10) },
  middle: { flexGrow: 1, justifyContent: 'center' },
}));

export default VerifyChangeEmailSuccess;
