import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { DOUBLE_TAP_MS } from '@/config/constants';
import type { AccountTypeCard } from '@/model/registration';
import { trackMixpanelPage } from '@/services/analytics';
import { liveAccountAttributes, liveAttributes } from '@/services/api/registration';
import { useHasJustChanged, useLoad } from '@/services/hooks';
import { pop } from '@/services/navigation';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { PER_CLIENT } from '../form/loadStep';
import { StepButtons } from '../parts/StepButtons';
import { AccountTypeCards, LoadingCard } from './AccountTypeCards';
import { NationalityTiles } from './NationalityTiles';
import { PasswordFields } from './PasswordFields';
import { loadProduct, useStartApplication } from './requests';
import { useLivePassword } from './useLivePassword';

const STEPS = {
  type: {
    title: 'Buka Akun Live',
    subtitle: 'Pilih Akun Live sesuai kebutuhan Trading Anda',
    page: 'Create Live Start Select Account',
  },
  password: {
    title: 'Buat Password Akun Live',
    subtitle: 'Password untuk mengakses MetaTrader 4',
    page: 'Create Live Start Create Password',
  },
  nationality: {
    title: 'Pilih Kewarganegaraan',
    subtitle: 'Pilih sesuai Identitas negara Anda',
    page: 'Create Live Start Nationality',
  },
};

/** Returns no data when the cards or the types are missing, so that the page offers a retry. */
const loadAccountTypes = async () => {
  const { product_id } = await loadProduct();
  if (product_id === undefined) return {};
  const cards = (await liveAccountAttributes({ product_id }))?.data;
  const types = (await liveAttributes({ type: 'transactionType', product_id }))?.data;
  return { data: cards?.length && types ? { cards, types } : undefined };
};

/** The start of an application: the type of account, its password, and the applicant's nationality. */
export default function CreateLiveAccountRevamp() {
  const styles = useStyles();
  const { data, state, reload } = useLoad(loadAccountTypes, undefined, PER_CLIENT);
  const [step, setStep] = useState<keyof typeof STEPS>('type');
  const [snapped, setSnapped] = useState<number>();
  const [card, setCard] = useState<AccountTypeCard>();
  const [nationality, setNationality] = useState('WNI');
  const entry = useLivePassword();
  const [start, isSubmitting] = useStartApplication(nationality);

  const trackStep = useEffectEvent((shown: typeof step) => {
    const properties = {
      'Account Type': card?.account_type,
      'CDD Type': card?.cdd_type === 'full_cdd' ? 'Standard' : 'Simple',
    };
    trackMixpanelPage(STEPS[shown].page, shown === 'type' ? undefined : properties);
  });
  useEffect(() => trackStep(step), [step]);

  const back = () => (step === 'type' ? pop() : setStep(step === 'password' ? 'type' : 'password'));
  useHeader({ backFunction: back });
  useBackPress(step !== 'type', back);

  // A double tap on "Lanjut" mustn't also confirm the preselected nationality.
  const hasJustTurned = useHasJustChanged(step, DOUBLE_TAP_MS);

  const next = () => {
    // The password check may have failed after the user went on.
    if (!entry.validate()) setStep('password');
    else if (step === 'password') setStep('nationality');
    else void start(data?.types.find(({ name }) => name === card?.account_type)?.id ?? null, entry.password);
  };

  const renderTypes = () => {
    if (!data) return state === 'loading' ? <LoadingCard /> : <LoadFailed onRetry={() => reload()} />;
    return (
      <AccountTypeCards
        cards={data.cards}
        index={
          snapped ??
          Math.max(
            0,
            data.cards.findIndex((offer) => offer.default),
          )
        }
        onSnap={setSnapped}
        onChoose={(chosen) => {
          setCard(chosen);
          setStep('password');
        }}
      />
    );
  };

  return (
    <Page
      wide={step === 'type'}
      bar={
        step !== 'type' && (
          <StepButtons
            backTestID="btn_back"
            testID="btn_next"
            onBack={back}
            onPress={next}
            disabled={step === 'nationality' && hasJustTurned}
            isSubmitting={isSubmitting}
          />
        )
      }
    >
      <View style={[styles.titles, step === 'type' && styles.margins]}>
        <Label role="heading" bold size={18} color="dark1">
          {STEPS[step].title}
        </Label>
        <Label color="pendingTitle">{STEPS[step].subtitle}</Label>
      </View>
      {step === 'type' && renderTypes()}
      {step === 'password' && <PasswordFields entry={entry} onSubmit={next} />}
      {step === 'nationality' && <NationalityTiles value={nationality} onChange={setNationality} />}
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  titles: { marginVertical: wp(16) },
  margins: { marginHorizontal: wp(20) },
}));
