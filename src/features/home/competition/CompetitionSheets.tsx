import { View } from 'react-native';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { InputText2 } from '@/ui/fields/InputText2';
import { PressField } from '@/ui/fields/PressField';
import { RadioMark } from '@/ui/fields/RadioCircle';
import { Toggle } from '@/ui/fields/Toggle';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { MessageText, MessageTitle } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import type { Registration } from './useRegistration';

const TITLE = 'Daftar QIVA Trading Competition';

export const CompetitionSheets = ({ registration }: { registration: Registration }) => (
  <>
    <CompetitionRegisterSheet {...registration} />
    <CompetitionAccountSheet {...registration} />
  </>
);

const CompetitionRegisterSheet = ({ sheet, setSheet, name, account, submit, isSubmitting }: Registration) => {
  const styles = useStyles();
  const close = () => setSheet(undefined);
  return (
    <Sheet
      visible={sheet === 'register'}
      name={TITLE}
      onClose={close}
      bar={
        <ButtonRow>
          <VariantButton noGradient label="Nanti Saja" onPress={close} />
          <SubmitButton
            label="Daftar Sekarang"
            isReady={Boolean(account)}
            isSubmitting={isSubmitting}
            onPress={submit}
          />
        </ButtonRow>
      }
    >
      <View style={styles.intro}>
        <Illustration name="trophy" height={110} />
        <MessageTitle size={16}>{TITLE}</MessageTitle>
        <MessageText small>
          Segera daftarkan akun Anda untuk dapat mengikuti QIVA Trading Competition.
        </MessageText>
      </View>
      <InputText2 disabled label="Nama" placeholder="Nama..." testID="inp_name" value={name} />
      <PressField
        label="Pilih Akun"
        placeholder="Pilih Akun..."
        testID="select_account"
        icon="chevron-down"
        text={account}
        onPress={() => setSheet('accounts')}
      />
    </Sheet>
  );
};

const CompetitionAccountSheet = ({ sheet, setSheet, accounts, account, choose }: Registration) => {
  const styles = useStyles();
  return (
    <Sheet
      visible={sheet === 'accounts'}
      title="Pilih Akun Live"
      onClose={() => setSheet(undefined)}
      bar={
        <VariantButton noGradient label="Pilih" disabled={!account} onPress={() => setSheet('register')} />
      }
    >
      <Label color="textGrey">
        Berikut adalah daftar Akun Live Anda yang dapat mengikuti QIVA Trading Competition.
      </Label>
      <View style={styles.warning}>
        <Label size={11} color="rejected">
          Anda hanya dapat mendaftarkan satu Akun Live, pastikan akun yang Anda pilih sudah tepat.
        </Label>
      </View>
      <View role="radiogroup" aria-label="Akun Live">
        {accounts.map((one) => (
          <Toggle
            key={one}
            role="radio"
            name={one}
            isOn={one === account}
            hitSlop={0}
            onPress={() => choose(one)}
            style={styles.row}
          >
            <Label medium color="dark1">
              {one}
            </Label>
            <RadioMark isChosen={one === account} />
          </Toggle>
        ))}
      </View>
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  intro: { alignItems: 'center', gap: wp(8) },
  warning: { marginVertical: wp(10), padding: wp(10), borderRadius: wp(8), backgroundColor: '#FCEDF0' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: wp(48),
    borderBottomWidth: 1,
    borderBottomColor: theme.borderLine,
  },
}));
