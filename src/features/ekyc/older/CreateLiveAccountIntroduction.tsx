import { SecretField } from '@/features/auth/shared/SecretField';
import type { Id } from '@/model/api';
import { transformArrayIntoSelect } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { eKycGetNationaltiy, liveAttributes } from '@/services/api/registration';
import { useLoad } from '@/services/hooks';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { DropDown } from '@/ui/fields/DropDown';
import { RadioButtons1 } from '@/ui/fields/RadioButtons1';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { loadProduct, useStartApplication } from '../entry/requests';
import { useLivePassword } from '../entry/useLivePassword';
import { PER_CLIENT } from '../form/loadStep';
import { StepFrame } from '../form/StepFrame';
import { AccountBenefits } from './AccountBenefits';
import { LiveAccountProgress } from './LiveAccountProgress';

const loadChoices = async () => {
  const { product_id, attributes } = await loadProduct();
  if (product_id === undefined) return {};
  const types = (await liveAttributes({ type: 'transactionType', product_id }))?.data;
  const nationalities = (await eKycGetNationaltiy().catch(() => undefined))?.data ?? [];
  const storedType = types?.find(({ id }) => sameId(id, attributes[0]?.value))?.id ?? null;
  return { data: types && { productId: product_id, types, nationalities, storedType } };
};

type Choices = NonNullable<Awaited<ReturnType<typeof loadChoices>>['data']>;

/** The older start of an application, all on one page. */
export default function CreateLiveAccountIntroduction() {
  return (
    <StepFrame load={useLoad(loadChoices, undefined, PER_CLIENT)}>
      {(choices) => <EntryForm {...choices} />}
    </StepFrame>
  );
}

const EntryForm = ({ productId, types, nationalities, storedType }: Choices) => {
  const styles = useStyles();
  const entry = useLivePassword();
  const form = useForm({
    initial: { accountType: storedType as Id | null, kewarganegaraan: 'WNI', confirmPassword: '' },
    check: ({ accountType, confirmPassword }) => ({
      accountType: accountType === null && 'accountTypeRequired',
      confirmPassword:
        confirmPassword === ''
          ? 'confirmPasswordRequired'
          : confirmPassword !== entry.password && 'passwordNotSame',
    }),
    onSubmit: ({ accountType }) => {
      if (!entry.isBroken) void start(accountType, entry.password);
    },
  });
  const { accountType, kewarganegaraan } = form.values;
  const [start, isSubmitting] = useStartApplication(kewarganegaraan);

  const submit = () => {
    entry.validate();
    form.submit();
  };

  return (
    <>
      <LiveAccountProgress currentStep={1} totalStep={30} />
      <Page>
        <DropDown
          {...form.select('accountType')}
          isRequired
          label="Pilih Jenis Akun"
          placeholder="Pilih Jenis Akun"
          items={transformArrayIntoSelect(types)}
          customTestID="inp_select_tipe_account"
        />
        {accountType !== null && <AccountBenefits productId={productId} typeId={accountType} />}
        <RadioButtons1
          {...form.radio('kewarganegaraan')}
          isRequired
          label={translate('kewarganegaraan')}
          items={nationalities.map(({ name }) => ({ label: name, value: name }))}
        />
        <SecretField
          label="Password Akun Live"
          testID="inp_password"
          value={entry.password}
          onChangeText={entry.changePassword}
          error={entry.isBroken ? entry.rules : undefined}
        />
        <SecretField
          {...form.text('confirmPassword')}
          label="Ketik Ulang Password Akun Live"
          testID="inp_confirm_password"
          onSubmitEditing={submit}
        />
        <Label size={10} color="pendingTitle" style={styles.note}>
          *Password khusus untuk mengakses Akun Live di MetaTrader 4.
        </Label>
        <Button
          label={translate('ButtonLanjut')}
          testID="btn_submit"
          isSubmitting={isSubmitting}
          onPress={submit}
        />
      </Page>
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ note: { marginTop: wp(10), marginBottom: wp(20) } }));
