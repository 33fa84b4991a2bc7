import { PLATFORM_VALUE } from '@/config/constants';
import type { Id } from '@/model/api';
import type { WithdrawalRequest } from '@/model/funds';
import { sameId } from '@/pure/ids';
import { readAmount } from '@/pure/money';
import { validateWithdraw, withdrawClientPin } from '@/services/api/funds';
import { useLoad } from '@/services/hooks';
import { retrieveCurrencyList, retrieveFromAccountPage, useOptions } from '@/services/options';
import { openAlert } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { theme } from '@/ui/theme';
import { Notice } from '../Notice';
import { AmountField } from '../shared/AmountField';
import { PendingPage } from '../shared/Pending';
import { usePinSubmit } from '../usePinSubmit';
import { ConversionNote, CurrentBalance, DollarBankNote, Information } from './notes';

const EMPTY = {
  live_id: null as Id | null,
  withdraw_to_bank: null as Id | null,
  /** Chosen only for a bank account that has no currency of its own. */
  to_bank_currency_id: null as Id | null,
  to_bank_state_branch_no: '',
  to_bank_swift_code: '',
  amount: '',
  note: '',
};

const loadAttributes = async () => ({ data: await retrieveFromAccountPage() });

/** The form for a withdrawal from a live account to one of the client's bank accounts. */
export const WithDrawCreate = () => {
  const load = useLoad(loadAttributes, undefined, { perAccount: false });
  const currencies = useOptions(retrieveCurrencyList);
  const { accountList = [], rekeningList = [], info, info_holiday } = load.data ?? {};

  const form = useForm({
    initial: EMPTY,
    dependsOn: {
      withdraw_to_bank: 'live_id',
      to_bank_currency_id: 'withdraw_to_bank',
      to_bank_state_branch_no: 'withdraw_to_bank',
      to_bank_swift_code: 'withdraw_to_bank',
    },
    onSubmit: () => submit(),
  });
  const { values } = form;
  const source = accountList.find(({ value }) => sameId(value, values.live_id));
  const bank = rekeningList.find(({ value }) => sameId(value, values.withdraw_to_bank));
  const chosenCurrency = currencies.items?.find(({ value }) => sameId(value, values.to_bank_currency_id));
  const bankCurrency = bank?.bank_currency_code || chosenCurrency?.curr_code;
  const isDollarBank = bankCurrency === 'USD';

  const body: WithdrawalRequest = {
    client_profile_bank_id: values.withdraw_to_bank,
    to_bank_currency_id: (bank?.bank_currency_code ? bank.bank_currency_id : chosenCurrency?.value) ?? null,
    live_id: source?.value,
    note: values.note || undefined,
    to_bank_id: bank?.bank_id,
    to_bank_account_name: bank?.name || null,
    to_bank_branch: (bankCurrency === 'IDR' && bank?.branch) || null,
    to_bank_state_branch_no: (isDollarBank && values.to_bank_state_branch_no) || null,
    to_bank_account_no: bank?.account || null,
    to_bank_swift_code: (isDollarBank && values.to_bank_swift_code) || null,
    withdraw_to_bank: values.withdraw_to_bank,
    amount: values.amount || 0,
    created_via: PLATFORM_VALUE,
  };
  const [send, isSubmitting] = usePinSubmit({
    event: 'WITHDRAWAL',
    body,
    validate: validateWithdraw,
    send: withdrawClientPin,
    successText: 'Permintaan Tarik Dana berhasil dikirim.',
    resetForm: () => form.reset(),
  });

  const isReady = accountList.length > 0 && rekeningList.length > 0;
  function submit() {
    if (!isReady) return;
    if (source?.marginFree != null && readAmount(source.marginFree) < 1)
      openAlert({
        type: 'INSUFFICIENT_MONEY',
        description:
          'Kamu belum memiliki saldo, silahkan deposit terlebih dahulu sebelum melakukan penarikan.',
      });
    else void send();
  }

  const chooseBank = (withdraw_to_bank: Id | null) => {
    const chosen = rekeningList.find(({ value }) => sameId(value, withdraw_to_bank));
    form.set({
      withdraw_to_bank,
      to_bank_state_branch_no: chosen?.bank_state_branch_no ?? '',
      to_bank_swift_code: chosen?.bank_swift_code ?? '',
    });
  };

  if (!load.data) return <PendingPage load={load} blocks={[60, 50, 50, 50, 50, 50]} />;
  return (
    <Page
      bar={
        <SubmitButton
          testID="btn_kirim_wd"
          label="Kirim"
          isReady={isReady}
          isSubmitting={isSubmitting}
          onPress={form.submit}
        />
      }
    >
      {source && <CurrentBalance equity={source.equity} />}
      {!!info?.id && <Information text={info.id} />}
      {!!info_holiday?.id && (
        <Notice color="wdAlert3">
          <Label size={11}>{info_holiday.id}</Label>
        </Notice>
      )}
      <DropDown
        {...form.select('live_id')}
        label="Dari Akun"
        placeholder="Tarik Dana dari Akun"
        customTestID="input_dari_akun"
        items={accountList}
      />
      {source && (
        <DropDown
          {...form.select('withdraw_to_bank')}
          onValueChange={chooseBank}
          isRequired
          label="Tarik Dana ke Bank"
          placeholder="-Pilih Bank-"
          customTestID="input_tarik_dana_ke_bank"
          items={rekeningList}
          disabled={rekeningList.length === 0}
        />
      )}
      <DollarBankNote source={source} bankCurrency={bankCurrency} />
      {bank && !bank.bank_currency_code && (
        <DropDown
          {...form.select('to_bank_currency_id')}
          {...currencies}
          isRequired
          label="Kurs Rekening Bank"
          placeholder="Pilih Kurs Rekening Bank"
          customTestID="input_kurs_rekening_bank"
        />
      )}
      <BankDetail label="No. Rekening Bank" value={bank?.account} />
      <BankDetail label="Nama Pemilik Rekening" value={bank?.name} />
      {isDollarBank && (
        <>
          <InputText2
            {...form.text('to_bank_state_branch_no')}
            isRequired
            label="Bank State Branch"
            testID="input_bankState"
          />
          <InputText2
            {...form.text('to_bank_swift_code')}
            isRequired
            label="Bank Swift Code"
            testID="input_bankSwift"
          />
        </>
      )}
      <AmountField
        {...form.text('amount')}
        currency="USD"
        isRequired
        label="Jumlah Dana yang Ingin Ditarik"
        testID="input_jumlahDana"
        renderBelow={() => (
          <ConversionNote source={source} bankCurrency={bankCurrency} amount={values.amount} />
        )}
      />
      <InputText2
        {...form.text('note')}
        label="Keterangan"
        placeholder="Tulis Keterangan"
        testID="input_keterangan"
      />
    </Page>
  );
};

const BankDetail = ({ label, value = '' }: { label: string; value?: string }) => (
  <InputText2
    label={label}
    value={value}
    isRequired
    readOnly
    disabled={!value}
    isTextGreen
    boxStyle={!!value && { borderColor: theme.mainColor }}
  />
);
