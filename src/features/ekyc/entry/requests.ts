import type { ApiReply, Id } from '@/model/api';
import { firstError } from '@/pure/replies';
import { eKycAccountStore, eKycGetAttributes, liveAttributes } from '@/services/api/registration';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import { alertError, openAlert, openNetworkAlert } from '@/store/overlays';
import { activeSalesCodeSelector } from '@/store/selectors';
import { openStep } from '../stepRoute';

/** Loads the first product (there is no choice), and what an earlier start of the application has stored. */
export const loadProduct = async () => {
  const [products, stored] = await Promise.all([liveAttributes({ type: 'product' }), eKycGetAttributes()]);
  return { product_id: products?.data?.[0]?.id, attributes: stored?.data?.attributes ?? [] };
};

const storeAccount = (transaction_type_id: Id | null, nationality_type_id: 1 | 2, password: string) => {
  const state = store.getState();
  const salesCode = activeSalesCodeSelector(state);
  const app_instance_id = state.generalReducer.appInstanceId?.appInstanceID || undefined;
  return eKycAccountStore(
    { transaction_type_id, nationality_type_id, password, app_instance_id },
    { alias: salesCode?.alias ?? '', alias_type: salesCode?.code_type ?? '' },
  );
};

const showRefusal = (text: string, reply: ApiReply | undefined) => {
  const { alert_type, description } = firstError(reply) ?? {};
  if (alert_type !== 'confirmation_message') return alertError(text);
  openAlert({
    type: 'ACCOUNT_IN_PROCESS',
    description: typeof description === 'object' ? description?.id : undefined,
  });
};

/** Starts the application. The photos come next, or for a second account the review of the stored data. */
export const useStartApplication = (nationality: string) => {
  const nationality_type_id = nationality === 'WNI' ? 1 : 2;
  return useSubmit(
    (transactionTypeId: Id | null, password: string) =>
      storeAccount(transactionTypeId, nationality_type_id, password),
    {
      // Otherwise the user could go back and choose another type, and still get to this one's photos.
      loader: true,
      onRefused: showRefusal,
      onDone: ({ data }) => {
        if (!data?.detail) return openNetworkAlert({});
        const { is_second_account, info_type_account, prev_type_account } = data.detail;
        if (!is_second_account)
          return navigate('DocumentListing', { liveAccountType: info_type_account, nationality_type_id });
        const typeAccount = prev_type_account === 'simple_cdd' ? 'simple' : 'full_second_account';
        openStep('TinjauanSecond', { typeAccount, nationality_type_id });
      },
    },
  );
};
