import { useState } from 'react';
import { divideAmount } from '@/features/funds/shared/amount';
import { AmountField, ConversionEstimate } from '@/features/funds/shared/AmountField';
import { PendingPage } from '@/features/funds/shared/Pending';
import type { Id } from '@/model/api';
import { DepositPost, getDepositAccount } from '@/services/api/deposit';
import { useLoad, useSubmit } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { retriveBankAccountDeposit } from '@/services/options/accounts';
import { useOptions } from '@/services/options/useOptions';
import { useAppSelector } from '@/store';
import { openNetworkAlert } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { DropDown } from '@/ui/fields/DropDown';
import { Html } from '@/ui/html/Html';
import { Page } from '@/ui/page/Page';
import { useNoteStyles } from '../htmlStyles';
import { refreshHistory, showHistory } from '../showHistory';
import { usePageView } from '../usePageView';

const IDR = { value: 1, label: 'IDR' };
const USD = { value: 148, label: 'USD' };
/** Account types that are funded in the currency of the paying bank account. */
const FOLLOWS_BANK = [7, 12];

const loadBanks = (live_id: Id, setList: Parameters<typeof retriveBankAccountDeposit>[0]) =>
  retriveBankAccountDeposit(setList, { page_type: 'deposit', limit: -1, live_id });

/** The form that registers a bank transfer into a trading account. */
export default function DepositCreateManual() {
  const noteStyles = useNoteStyles();
  const params = useParams<'CreateDepositManual'>();
  const { liveId, liveAccountField, currencyFrom = '', currency = '', typeMessage } = params;
  const appInstanceId = useAppSelector((state) => state.generalReducer.appInstanceId?.appInstanceID);
  usePageView('Deposit Create Manual');

  const banks = useOptions(loadBanks, liveId);
  const attributes = useLoad(() => getDepositAccount(), undefined, { perAccount: false });
  const [pickedId, setPickedId] = useState<Id | null>(null);
  const [pickedCurrency, setPickedCurrency] = useState(currencyFrom === 'IDR' ? IDR : USD);
  const [typed, setTyped] = useState({ text: '', currency: '' });

  const [send, isSubmitting] = useSubmit(DepositPost, {
    screen: 'ManualDeposit',
    flow: ['CreateDepositManual'],
    unseenText: 'Permintaan deposit berhasil',
    onDone: ({ data }) => {
      const idTransaction = data?.data?.id;
      if (idTransaction) return navigate('manualDeposit', { idTransaction, isPreviousPageManual: true });
      openNetworkAlert({ screen: 'ManualDeposit' });
      showHistory();
    },
    onDoneUnseen: refreshHistory,
    onUnknown: showHistory,
    onSettled: ({ end }) => end === 'unknown' && refreshHistory(),
  });

  if (!banks.items || attributes.state !== 'ready' || !liveAccountField) {
    const isLoading = banks.loading || attributes.state === 'loading';
    const state = !liveAccountField ? 'idle' : isLoading ? 'loading' : 'failed';
    const reload = () => {
      banks.onRetry?.();
      attributes.reload();
    };
    return <PendingPage load={{ state, reload }} blocks={[50]} />;
  }

  const bank =
    banks.items.length === 1 ? banks.items[0] : banks.items.find(({ value }) => value === pickedId);
  const bankCurrency = bank?.currency || pickedCurrency.label;
  const shownCurrency = FOLLOWS_BANK.includes(Number(params.transactionId)) ? bankCurrency : currencyFrom;
  // 1,500,000 rupiah must not become as many dollars.
  const amount = typed.currency === shownCurrency ? typed.text : '';
  const noteKey = typeMessage?.[shownCurrency === 'IDR' ? 'IDR' : 'USD'];
  const note = noteKey && attributes.data?.deposit_confirmation_note_by_type_account?.[noteKey]?.id;
  const submit = () =>
    bank &&
    send({
      live_id: liveAccountField,
      from_bank_profile_id: bank.value,
      amount,
      currency_id: (bankCurrency === 'IDR' ? IDR : USD).value,
      app_instance_id: appInstanceId,
    });

  return (
    <Page
      bar={bank && <Button label="Kirim" testID="btn_Kirim" isSubmitting={isSubmitting} onPress={submit} />}
    >
      <DropDown
        label="Pilih Rekening Anda"
        placeholder="-Pilih Rekening Anda-"
        alertMessage={`Tidak memiliki rekening bank ${currency}`}
        isRequired
        bottomButton
        items={banks.items}
        value={bank?.value}
        onValueChange={setPickedId}
      />
      {bank && !bank.currency && (
        <DropDown
          label="Kurs Rekening Bank"
          placeholder="Pilih Kurs Rekening Bank"
          isRequired
          items={[IDR, USD]}
          value={pickedCurrency.value}
          onValueChange={(value) => setPickedCurrency(value === IDR.value ? IDR : USD)}
        />
      )}
      {bank && (
        <>
          <AmountField
            label="Jumlah Deposit"
            placeholder="Jumlah Deposit"
            testID="input_jumlah_deposit"
            isRequired
            maxTyped={16}
            currency={shownCurrency}
            value={amount}
            onChangeText={(text) => setTyped({ text, currency: shownCurrency })}
            renderBelow={() =>
              shownCurrency === 'IDR' && (
                <ConversionEstimate
                  label="Estimasi Nilai Konversi Deposit Anda"
                  prefix="$ "
                  amount={divideAmount(amount, params.tranRate)}
                />
              )
            }
          />
          {!!note && <Html source={note} styles={noteStyles} />}
        </>
      )}
    </Page>
  );
}
