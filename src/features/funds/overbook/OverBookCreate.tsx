import { PLATFORM_VALUE } from '@/config/constants';
import type { ApiReply, Id } from '@/model/api';
import type { OverbookAccount } from '@/model/funds';
import { getIpAddress } from '@/platform/ipAddress';
import { toDisplay } from '@/pure/money';
import { firstError, refusalText } from '@/pure/replies';
import { accountText } from '@/pure/texts';
import { overbookClient, validateOverbook } from '@/services/api/funds';
import { useLoad } from '@/services/hooks';
import { retrieveToAccount } from '@/services/options';
import { openAlert, showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { DropDown } from '@/ui/fields/DropDown';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { Notice } from '../Notice';
import { divideAmount } from '../shared/amount';
import { AmountField, ConversionEstimate } from '../shared/AmountField';
import { PendingPage } from '../shared/Pending';
import { usePinSubmit } from '../usePinSubmit';

const EMPTY = { from_Account: null as Id | null, transfer_to_account: null as Id | null, amount: '' };

const loadAttributes = async () => {
  const reply = await retrieveToAccount();
  return reply && { ...reply, ipAddress: await getIpAddress() };
};

const mappingData = (accounts?: OverbookAccount[]) =>
  (accounts ?? []).map((entry) => ({
    ...entry,
    value: entry.live_id,
    label: accountText([entry.transaction_type_name, entry.account], entry.currency),
  }));

const showRefusal = (text: string, reply: ApiReply | undefined) => {
  if (firstError(reply)?.internal_code !== 'STOP_OUT') return showToast(text, 'error');
  openAlert({
    type: 'STOPOUT_OVERBOOK',
    title: 'Saat ini Anda belum dapat melakukan Overbook',
    description:
      refusalText(reply) || 'Saat ini Overbook belum dapat dilakukan. Silakan menunggu beberapa saat lagi.',
  });
};

/** The form that moves money between two of the client's own accounts. */
export const OverBookCreate = () => {
  const load = useLoad(loadAttributes, undefined, { perAccount: false });
  const sources = mappingData(load.data?.account_list_from);
  const targets = mappingData(load.data?.account_list_to);

  const form = useForm({ initial: EMPTY, onSubmit: () => submit() });
  const { amount, from_Account, transfer_to_account } = form.values;
  const source = sources.find(({ value }) => value === from_Account);
  const target = targets.find(({ value }) => value === transfer_to_account);
  const isRupiah = source?.account_type === 'EWALLET_REFERRAL';

  const [send, isSubmitting] = usePinSubmit({
    event: 'OVERBOOK',
    body: {
      from_account_type: source?.account_type,
      to_account_type: target?.account_type,
      live_id_1: source?.value,
      live_id_2: target?.value,
      amount: amount || undefined,
      ip_address_request: load.reply?.ipAddress,
      created_via: PLATFORM_VALUE,
      currency_id: isRupiah ? 1 : 148,
    },
    validate: validateOverbook,
    onInvalid: showRefusal,
    send: overbookClient,
    successText: 'Permintaan Overbook berhasil dikirim.',
    resetForm: () => form.reset(),
  });
  function submit() {
    void send();
  }

  // "1,000,000" typed as rupiah must not stay as dollars. Before a source is chosen, the field shows dollars.
  const chooseSource = (value: Id | null) => {
    const isNextRupiah = sources.find((one) => one.value === value)?.account_type === 'EWALLET_REFERRAL';
    form.set({ from_Account: value, ...(isNextRupiah !== isRupiah && { amount: '' }) });
  };

  if (!load.reply) return <PendingPage load={load} blocks={[50, 50, 50]} />;
  return (
    <Page bar={<Button label="Kirim" isSubmitting={isSubmitting} onPress={form.submit} />}>
      <DropDown
        {...form.select('from_Account')}
        onValueChange={chooseSource}
        label="Dari Akun"
        placeholder="Pilih Akun"
        items={sources}
      />
      {source && <Balance sign={isRupiah ? 'Rp' : '$'} equity={source.equity} />}
      <DropDown
        {...form.select('transfer_to_account')}
        label="Ke Akun"
        placeholder="Pilih Akun"
        items={targets}
      />
      {target && <Balance sign="$" equity={target.equity} />}
      {source?.currency !== target?.currency && (
        <Notice color="VaBgAlert">
          <Label bold color="rejected">
            PENTING
          </Label>
          <Label size={11} color="rejected">
            Jika kurs atau sumber dana dari kedua akun berbeda, maka akan dikalkulasi ulang sesuai kurs
            terkini.
          </Label>
        </Notice>
      )}
      <AmountField
        {...form.text('amount')}
        isRequired
        label="Jumlah Dana yang Ingin Dipindahkan"
        currency={isRupiah ? 'IDR' : 'USD'}
        disabled={!target}
        renderBelow={() =>
          isRupiah &&
          target && (
            <ConversionEstimate
              label="Estimasi Nilai Konversi Overbook Anda"
              prefix="$"
              amount={divideAmount(amount, target.tran_rate)}
            />
          )
        }
      />
    </Page>
  );
};

const Balance = ({ sign, equity }: { sign: string; equity: Id }) => (
  <Label size={11} style={useStyles().balance}>
    {'Jumlah Dana Saat Ini '}
    <Label bold color="greenDemo">
      {toDisplay(equity, `${sign}\u00a0`)}
    </Label>
  </Label>
);

const useStyles = createUseStyles(({ wp }) => ({ balance: { marginTop: wp(8), marginLeft: wp(16) } }));
