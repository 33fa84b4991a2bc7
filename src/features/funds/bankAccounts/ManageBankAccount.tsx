import { useState } from 'react';
import type { BankAccountRecord } from '@/model/funds';
import { deleteBankAccountList, getBankAccountList } from '@/services/api/funds';
import { getProgramReferral } from '@/services/api/referral';
import { useLoad, useOnFocus, useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/Icon';
import { Page } from '@/ui/page/Page';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { theme } from '@/ui/theme';
import { useHeader } from '@/ui/page/useHeader';
import { RekeningReferralComponent } from '../shared/RekeningReferralComponent';
import { BankAccountCard, ManageBankLoading } from './BankAccountCard';
import { checkBankAccount, InformationBankModal } from './InformationBankModal';
import { WindowAlert } from './WindowAlert';

const OPENED = new Set<unknown>(['active', 'deposit_now', 'suspended']);

const HEADER = {
  renderRight: () => (
    <IconButton
      icon="rotate-ccw-clock"
      name={translate('RiwayatBank')}
      color={theme.white}
      onPress={() => navigate('RiwayatBank')}
    />
  ),
};

/** `isPartner` is undefined when the referral programme couldn't be read. */
const loadData = async () => {
  const [list, referral] = await Promise.all([getBankAccountList(), settle(() => getProgramReferral())]);
  const isPartner = referral.end === 'done' ? referral.reply.data?.process_status === 'active' : undefined;
  return list && { ...list, isPartner };
};

/** The bank accounts that withdrawals are paid to. */
const ManageBankAccount = () => {
  const user = useAppSelector(userSelector);
  const siteProfile = useAppSelector(({ authorizationReducer }) => authorizationReducer.siteProfile);
  const { data: banks = [], reply, state, reload } = useLoad(loadData, undefined, { perAccount: false });
  useOnFocus((isReturn) => isReturn && reload());
  useHeader(HEADER);

  const [toDelete, setToDelete] = useState<BankAccountRecord>();
  const [deleteBank, , isDeleting] = useSubmit(deleteBankAccountList, {
    perItem: true,
    unseenText: 'Rekening bank berhasil dihapus.',
    onSettled: ({ end }, [{ id }]) => {
      if (end === 'refused') return;
      // Without a reply, the reloaded list shows whether it was deleted.
      reload();
      setToDelete((asked) => (asked?.id === id ? undefined : asked));
    },
  });

  if (!reply)
    return (
      <Page>
        {state === 'failed' ? <LoadFailed alone onRetry={() => reload()} /> : <ManageBankLoading />}
      </Page>
    );

  const hasLiveAccount = user?.live_accounts?.some(({ status_code }) => OPENED.has(status_code));
  const isEligible =
    Number(siteProfile?.total_active) > 0 ||
    Number(siteProfile?.total_position_finance_waiting) > 0 ||
    reply.isPartner !== false;
  if (banks.length === 0 || !isEligible) {
    const canAdd = banks.length === 0 && hasLiveAccount;
    return (
      <Page>
        {canAdd ? (
          <NoTransaction alone type="Bank Account" pageButton={addButton()} />
        ) : (
          <NoTransaction alone type="Bank Account Demo" />
        )}
      </Page>
    );
  }

  return (
    <Page bar={<Button {...addButton()} prepend={renderPlus} />}>
      <WindowAlert />
      {banks.map((bank) => (
        <BankAccountCard key={bank.id} bank={bank} onDelete={() => setToDelete(bank)} />
      ))}
      {reply.isPartner && (
        <RekeningReferralComponent responseBank={reply} reload={reload} pageName="manageBankAccount" />
      )}
      {toDelete && (
        <InformationBankModal
          descriptionType={checkBankAccount(toDelete, banks.length)}
          isDeleting={isDeleting({ id: toDelete.id })}
          onDelete={() => deleteBank({ id: toDelete.id })}
          hideModal={() => setToDelete(undefined)}
        />
      )}
    </Page>
  );
};

export default ManageBankAccount;

const renderPlus = () => <Icon name="plus" color={theme.white} />;
const addButton = () => ({
  label: translate('addBankAccount'),
  onPress: () => navigate('addBankAccount'),
});
