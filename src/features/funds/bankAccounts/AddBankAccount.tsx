import { useEffect, useRef } from 'react';
import type { ApiReply, Id } from '@/model/api';
import { sameId } from '@/pure/ids';
import { firstError, refusalText } from '@/pure/replies';
import { branchOnly, digitsOnly, lettersOnly } from '@/pure/texts';
import { submitAddBankAccount } from '@/services/api/funds';
import { useSubmit } from '@/services/hooks';
import { closeBeneath, navigate, replace, useParams } from '@/services/navigation';
import {
  retrieveBankAccountType,
  retrieveBankType,
  retrieveCurrencyList,
  useOptions,
} from '@/services/options';
import { alertError, closeAlert, openAlert, openSelectDialog, showToast } from '@/store/overlays';
import { translate, type TextKey } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';

const RUPIAH = 1;
const RESELECT_DELAY_MS = 1500;

const EMPTY = {
  bank_account_type: null as Id | null,
  /** Null for the default currency. */
  bank_currency_id: null as Id | null,
  bank_id: null as Id | null,
  branch: '',
  bank_account_number: '',
  bank_state_branch: '',
  bank_swift_code: '',
  bank_account_name: '',
  phone_number: '',
};

const named = (key: TextKey) => ({ label: translate(key), placeholder: translate(key) });

/** The `verify_mode` of an account that is registered only once a code has been entered. */
const BY_CODE = 'otp_verification';

const showRefusal = (_text: string, reply: ApiReply | undefined) => {
  const description = refusalText(reply);
  if (firstError(reply)?.type !== 'BANK_ACCOUNT_DUPLICATED') return alertError(description);
  const bottomComponent = () => <Button label="Tambah Rekening Lain" onPress={() => closeAlert()} />;
  openAlert({ type: 'DUPLICATE_BANK', description, bottomComponent });
};

/** The request for a further bank account. The server validates nearly all of its fields. */
const AddBankAccount = () => {
  const { origin } = useParams<'addBankAccount'>();
  const accountTypes = useOptions(retrieveBankAccountType);
  const banks = useOptions(retrieveBankType);
  const currencies = useOptions(retrieveCurrencyList);

  const [send, isSubmitting] = useSubmit(submitAddBankAccount, {
    onRefused: showRefusal,
    onDone: ({ data }) =>
      data?.verify_mode === BY_CODE
        ? navigate('NewOtp', { otpMode: 'addBank', addBankData: data, origin })
        : replace('SuccessAddBankAccount', { origin }),
    onDoneUnseen: ({ data }) => {
      if (data?.verify_mode === BY_CODE)
        return showToast(
          'Rekening bank baru Anda belum terdaftar. Silakan kirim ulang, lalu masukkan kode OTP.',
          'error',
        );
      closeBeneath(['addBankAccount']);
      showToast(translate('RekeningBerhasil'));
    },
  });

  const form = useForm({ initial: EMPTY, onSubmit: () => submit() });
  const { values } = form;
  const currencyId = values.bank_currency_id ?? RUPIAH;
  const currency = currencies.items?.find(({ value }) => sameId(value, currencyId)) ?? currencies.items?.[0];
  const showsCurrency = values.bank_account_type !== null;
  const isDollar = showsCurrency && currency?.curr_code === 'USD';

  function submit() {
    if (isDollar && !values.bank_state_branch) return alertError('Bank State Branch Tidak Boleh Kosong');
    if (isDollar && !values.bank_swift_code) return alertError('Bank Swift Code Tidak Boleh Kosong');
    void send({
      bank_account_type_id: values.bank_account_type ?? undefined,
      bank_id: values.bank_id ?? undefined,
      bank_branch: values.branch || undefined,
      bank_account_no: values.bank_account_number || undefined,
      bank_account_name: values.bank_account_name || undefined,
      bank_state_branch_no: values.bank_state_branch || undefined,
      bank_swift_code: values.bank_swift_code || undefined,
      bank_phone_number: values.phone_number || undefined,
      bank_currency_id: showsCurrency && currency ? currency.value : RUPIAH,
    });
  }

  // Another account type brings back the default currency a moment later, unless the user chooses one first.
  const reselection = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reselection.current), []);
  const chooseCurrency = (bank_currency_id: Id | null) => {
    clearTimeout(reselection.current);
    form.set({ bank_currency_id });
  };
  const chooseAccountType = (bank_account_type: Id | null) => {
    form.set({ bank_account_type });
    clearTimeout(reselection.current);
    if (showsCurrency) reselection.current = setTimeout(() => chooseCurrency(null), RESELECT_DELAY_MS);
  };
  // `DropDown` doesn't report it when the user picks the shown currency again. Here that pick counts: it
  // keeps the default currency from coming back.
  const openCurrencies = () =>
    openSelectDialog({
      items: currencies.items ?? [],
      selectedItem: currency?.value ?? null,
      stateCallback: chooseCurrency,
      placeholder: 'Cari Kurs Rekening Bank',
    });

  if (currencies.loading) return <BaseLoader />;
  if (currencies.onRetry)
    return (
      <Page>
        <LoadFailed onRetry={currencies.onRetry} />
      </Page>
    );
  return (
    <Page bar={<Button label="Kirim" isSubmitting={isSubmitting} onPress={form.submit} />}>
      <DropDown
        {...form.select('bank_account_type')}
        {...accountTypes}
        onValueChange={chooseAccountType}
        isRequired
        label={translate('bankAccountType')}
        placeholder="-Pilih Rekening-"
      />
      {showsCurrency && currency && (
        <DropDown
          label="Kurs Rekening Bank"
          placeholder="Pilih Kurs Rekening Bank"
          items={currencies.items}
          value={currency.value}
          onlyPress={openCurrencies}
        />
      )}
      <DropDown
        {...form.select('bank_id')}
        {...banks}
        isRequired
        label={translate('bank')}
        placeholder="-Pilih Bank-"
      />
      <InputText2
        {...form.text('branch', branchOnly)}
        isRequired
        label={translate('branch')}
        placeholder={translate('bankBranch')}
      />
      <InputText2
        {...form.text('bank_account_number', digitsOnly)}
        {...named('bankAccountNumber')}
        isRequired
        inputMode="numeric"
      />
      {isDollar && (
        <>
          <InputText2
            {...form.text('bank_state_branch')}
            {...named('bankStateBranch')}
            isRequired
            inputMode="numeric"
          />
          <InputText2
            {...form.text('bank_swift_code')}
            {...named('bankSwiftCode')}
            isRequired
            autoCapitalize="characters"
          />
        </>
      )}
      <InputText2
        {...form.text('bank_account_name', lettersOnly)}
        {...named('bankAccountName')}
        isRequired
        autoCapitalize="words"
      />
      <InputText2 {...form.text('phone_number')} {...named('phoneCellular')} inputMode="numeric" />
    </Page>
  );
};

export default AddBankAccount;
