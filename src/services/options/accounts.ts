import type { DepositAccount } from '@/model/deposit';
import type { BankAccountRecord, WithdrawalAttributes } from '@/model/funds';
import { accountText, joinTexts } from '@/pure/texts';
import { getBankAccountList, getOverBookData, getWithdrawalAttributes } from '@/services/api/funds';
import { dataOf, loadOptions, type SetList } from './loader';

/** The client's bank accounts from which a deposit can come. */
export const retriveBankAccountDeposit = (
  setList?: SetList<ReturnType<typeof payingAccount>>,
  query?: Parameters<typeof getBankAccountList>[0],
) => loadOptions(getBankAccountList(query), payingAccount, setList);

const payingAccount = ({ id, bank_name, bank_currency_code, bank_account_no }: BankAccountRecord) => ({
  value: id,
  label: joinTexts(' - ', joinTexts(' ', bank_name, bank_currency_code), bank_account_no),
  currency: bank_currency_code,
});

export const fundedAccount = ({
  account = '',
  transaction_type_name,
  equity,
  rate,
  bank_account,
  ...entry
}: DepositAccount) => ({
  ...entry,
  value: entry.live_id,
  label: accountText([account, transaction_type_name], entry.currency),
  account,
  equity: equity * rate,
  bank_id: bank_account?.[0]?.bank_id,
});

/** The trading accounts and bank accounts of the withdrawal form. */
export const retrieveFromAccountPage = async () => {
  const { accountlist, rekeninglist, info, info_holiday } = dataOf(await getWithdrawalAttributes());
  return {
    accountList: (accountlist ?? []).map(debitedAccount),
    rekeningList: (rekeninglist ?? []).map(receivingAccount),
    info,
    info_holiday,
  };
};

const debitedAccount = (entry: WithdrawalAttributes['accountlist'][number]) => ({
  value: entry.live_id,
  label: accountText([entry.account, entry.transaction_type_name], entry.currency),
  currency: entry.currency,
  equity: entry.equity,
  equity_convert: entry.equity_convert,
  transaction_type: entry.transaction_type_name,
  transaction_id: entry.transaction_type_id,
  tran_rate: entry.tran_rate,
  accountId: entry.account,
  marginFree: entry.margin_free,
});

const receivingAccount = (entry: WithdrawalAttributes['rekeninglist'][number]) => ({
  value: entry.client_profile_bank_id,
  label: entry.to_bank_label,
  bank_id: entry.to_bank_id,
  account: entry.to_bank_account_no,
  name: entry.to_bank_account_name,
  branch: entry.to_bank_branch,
  bank_currency_id: entry.to_bank_currency_id,
  bank_currency_code: entry.to_bank_currency_code,
  bank_swift_code: entry.to_bank_swift_code,
  bank_state_branch_no: entry.to_bank_state_branch_no,
});

/** The accounts between which money can be moved, as the server sends them. */
export const retrieveToAccount = async (setAccounts?: (accounts: OverbookAccounts) => void) => {
  const reply = await getOverBookData();
  setAccounts?.(dataOf(reply));
  return reply;
};
type OverbookAccounts = NonNullable<NonNullable<Awaited<ReturnType<typeof getOverBookData>>>['data']>;
