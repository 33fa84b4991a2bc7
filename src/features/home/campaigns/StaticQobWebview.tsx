import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import { qobChallengeRegister } from '@/services/api/rewards';
import { useSubmit } from '@/services/hooks';
import { navigate, reset } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { getQobChallengeStatusSelector } from '@/store/challenge';
import { activeAccountSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { PageBar } from '@/ui/page/Page';
import { WebPage } from '@/ui/page/WebPage';
import { getQobEligibleStatus } from '../loads';
import { readRefusal } from './refusal';

interface Result {
  isRegistered: boolean;
  title?: string;
  description?: string;
}

/** The challenge's web page, above the button that registers the active account for it. */
const StaticQobWebview = () => {
  const { internal_code } = useAppSelector(getQobChallengeStatusSelector);
  const canRegister = internal_code === 'eligible' || internal_code === 'not_eligible';
  const [result, setResult] = useState<Result>();
  const [submit, isSubmitting] = useSubmit(qobChallengeRegister, {
    unseenText: 'Pendaftaran QIVA Trading Challenge berhasil.',
    onDone: ({ data }) => setResult({ isRegistered: true, ...data }),
    // Otherwise Home would still invite the client.
    onSettled: ({ end }) => end === 'done' && void getQobEligibleStatus(),
    onRefused: (text, reply) => {
      const { title, description = text } = readRefusal(reply);
      setResult({ isRegistered: false, title, description });
    },
  });
  const register = () => {
    const { is_demo_account, live_id = '' } = activeAccountSelector(store.getState());
    if (!is_demo_account) void submit({ account_mode: 'LIVE', account_id: live_id });
  };

  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <WebPage address={`${CLIENT_PATH}/trading-challenge-mobile`} title="QIVA Trading Challenge" />
      </View>
      <PageBar>
        <Button
          label={canRegister ? 'Mulai Challenge' : 'Trading Sekarang'}
          isSubmitting={isSubmitting}
          onPress={canRegister ? register : () => navigate('Market')}
        />
      </PageBar>
      {result && <QobChallengeBottomSheet {...result} onClose={() => setResult(undefined)} />}
    </View>
  );
};

export default StaticQobWebview;

const QobChallengeBottomSheet = ({
  isRegistered,
  title = '',
  description,
  onClose,
}: Result & { onClose: () => void }) => {
  const trade = () => {
    onClose();
    reset('Dashboard');
  };
  return (
    <Sheet visible name={title || 'QIVA Trading Challenge'} onClose={onClose}>
      <Message
        picture={{ name: isRegistered ? 'mascotWithLaptop' : 'failure' }}
        title={title}
        text={description}
      >
        {isRegistered ? (
          <Button label="Trading Sekarang" onPress={trade} />
        ) : (
          <VariantButton noGradient label="Mengerti" onPress={onClose} />
        )}
      </Message>
    </Sheet>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
