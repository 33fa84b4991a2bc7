import { useState } from 'react';
import type { AlertType } from '@/config/constants';
import type { ApiReply } from '@/model/api';
import type { CompetitionRegisterAttributes } from '@/model/campaigns';
import { getTradingCompetitionAttributes, submitRegisterCompetition } from '@/services/api/rewards';
import { useSubmit } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { navigate } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { useAppSelector } from '@/store';
import { competitionSelector } from '@/store/competition';
import type { AlertRequest } from '@/store/general';
import { openAlert } from '@/store/overlays';
import { readRefusal } from '../campaigns/refusal';
import { retrieveCompetitionDatas } from './retrieveCompetitionDatas';

const deposit = { label: 'Deposit Sekarang', callBack: () => navigate('DepositScreen') };
const openLiveAccount = { label: 'Buka Akun Live', callBack: () => navigate('CreateLiveAccountRevamp') };

const REFUSALS = new Map<string | undefined, [AlertType, AlertRequest['confirmBtn']?]>([
  ['insufficient_equity', ['NOT_ENOUGH_EQUITY', deposit]],
  ['not_funded', ['CREATE_LIVE_ACCOUNT', openLiveAccount]],
  ['register_closed', ['CLOSED_REGISTER']],
  ['register_close', ['CLOSED_REGISTER']],
  ['excluded_account', ['CLOSED_REGISTER']],
  ['already_registered', ['ALREADY_REGISTER']],
  ['invalid_account', ['NOT_ELIGABLE_ACCOUNT', openLiveAccount]],
]);

const showRefusal = (reply?: ApiReply) => {
  const { code, title, description } = readRefusal(reply);
  const [type, confirmBtn] = REFUSALS.get(code) ?? ['FAILED_REACTIVE_REFERRAL'];
  openAlert({ type, title, description, confirmBtn });
};

/** Entering the competition: reading the eligible accounts, choosing one, and sending it. */
export const useRegistration = () => {
  const page = usePage();
  const trading_competition_id = useAppSelector(competitionSelector)?.id ?? '';
  const [isStarting, setStarting] = useState(false);
  const [sheet, setSheet] = useState<'register' | 'accounts'>();
  const [attributes, setAttributes] = useState<CompetitionRegisterAttributes>();
  const [choice, choose] = useState<string>();
  const accounts = attributes?.list_account?.map(({ account }) => account) ?? [];
  const account = accounts.find((one) => one === choice) ?? accounts[0];

  const start = async () => {
    setStarting(true);
    const outcome = await settle(() => getTradingCompetitionAttributes({ trading_competition_id }));
    setStarting(false);
    if (outcome.end === 'signedOut' || !isInFront(page)) return;
    if (outcome.end !== 'done') return showRefusal(outcome.reply);
    setAttributes(outcome.reply.data);
    setSheet('register');
  };

  const trade = () => {
    setSheet(undefined);
    navigate('Market');
  };
  const [send, isSubmitting] = useSubmit(submitRegisterCompetition, {
    unseenText: 'Pendaftaran kompetisi trading berhasil.',
    onDone: ({ data }) => {
      if (data?.description)
        openAlert({
          type: 'SUCCESS_REGISTER_COMPETITION',
          title: data.title,
          description: data.description,
          onPressScreen: trade,
        });
    },
    // Done here, not in the alert's callback, so that Home shows the card however the alert is closed.
    onSettled: ({ end }) => end === 'done' && void retrieveCompetitionDatas(),
  });
  const submit = () => account && send({ trading_competition_id, account });

  return {
    start,
    isStarting,
    sheet,
    setSheet,
    name: attributes?.profile?.name,
    accounts,
    account,
    choose,
    submit,
    isSubmitting,
  };
};

export type Registration = ReturnType<typeof useRegistration>;
