import { useState } from 'react';
import { View } from 'react-native';
import type { Id } from '@/model/api';
import { changeDataCheckEmail, changeDataCheckPhone, changeDataSubmitLastStep } from '@/services/api/user';
import { useSubmit } from '@/services/hooks';
import { getCurrentRoute, reset, useParams } from '@/services/navigation';
import { clearInternalSession, mapUserToRedux } from '@/services/session';
import { behindLoader, openChangeEmailPhoneModal, setChangeEmailPhoneModal } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { InputText2 } from '@/ui/fields/InputText2';
import { Message } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { wp } from '@/ui/sizes';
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
  },
  phone: {
    field: 'Nomor Handphone Baru ',
    description: 'Nomor handphone Anda di QIVA sudah bisa diganti. Silakan isi nomor handphone baru.',
    changed: 'Nomor Handphone Anda\nBerhasil Diubah',
  },
};

interface StepProps {
  flow: 'email' | 'phone';
  request_id: Id;
}

/** Follows each of the two one-time codes: it takes the new address or number, and then completes the change. */
const VerifyChangeEmailSuccess = () => {
  const styles = useStyles();
  const { otpMode: flow = 'email', step, request_id = '' } = useParams<'verifyChangeEmailSuccess'>();
  useHeader({ title: CHANGE_TITLES[flow] });
  useBackPress(true, () => {});
  const Step = step === 'lastStep' ? Completion : NewValue;
  return (
    <Page>
      <View style={step === 'lastStep' ? styles.middle : styles.top}>
        <Step flow={flow} request_id={request_id} />
      </View>
    </Page>
  );
};

const NewValue = ({ flow, request_id }: StepProps) => {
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
        onChangeText={setNewData}
        onSubmitEditing={() => void check()}
        rootStyle={{ marginTop: wp(6), marginBottom: wp(10) }}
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

const Completion = ({ flow, request_id }: StepProps) => {
  const [finish, isFinishing] = useSubmit(() => requireStatusOk(changeDataSubmitLastStep({ request_id })), {
    loader: true,
    onSettled: (outcome) => {
      if (outcome.end === 'done') void behindLoader(flow === 'email' ? signInAgain : showProfile);
    },
  });
  return (
    <Message picture={{ name: 'success' }} title={TEXTS[flow].changed}>
      <Button label="Selesai" isSubmitting={isFinishing} onPress={() => void finish()} />
    </Message>
  );
};

const useStyles = createUseStyles(() => ({
  top: { marginTop: wp(24) },
  middle: { flexGrow: 1, justifyContent: 'center' },
}));

export default VerifyChangeEmailSuccess;
