import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { dayjs, SECONDS } from '@/pure/dates';
import { trackMixpanelPage } from '@/services/analytics';
import { getPpaAttr, submitPpaAgreement } from '@/services/api/accounts';
import { useLoad, useSubmit } from '@/services/hooks';
import { reset, useParams } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { AgreementBar } from '../shared/agreement/AgreementBar';
import { AgreementGate } from '../shared/agreement/AgreementGate';
import { AgreementText } from '../shared/agreement/AgreementText';
import { DisputeClause, type Forum } from '../shared/agreement/DisputeClause';
import { agreementBlocks } from './agreementBlocks';
import { useClientAgreementStyles } from '../shared/agreement/htmlStyles';

const sign = (case_dispute: Forum) =>
  submitPpaAgreement({ case_dispute, agreement_date: dayjs().format(SECONDS), is_agree: 1 });

/** The client agreement, to be signed again. The user can't go on without submitting it. */
const PpaAgreement = () => {
  const styles = useStyles();
  const htmlStyles = useClientAgreementStyles();
  const { datas, packLogic } = useParams<'ppaAgreement'>();
  const given = agreementBlocks(datas?.data);
  const loaded = useLoad(getPpaAttr, given ? null : undefined);
  const blocks = given ?? agreementBlocks(loaded.data);
  const [forum, setForum] = useState<Forum>();
  const [isAgreed, setAgreed] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const clauseTop = useRef(0);

  const leave = () => reset('AccountSelection', { packLogic });
  const [submit, isSubmitting] = useSubmit(sign, {
    skipOnlineCheck: true,
    successText: 'Persetujuan berhasil terkirim',
    onDone: leave,
    onError: (_failure, isHere) => {
      showToast('Persetujuan gagal terkirim', 'error');
      if (isHere) leave();
    },
  });
  useEffect(() => trackMixpanelPage('Other Account List High Leverage Agreement'), []);
  // The user can leave when the agreement fails to load.
  const hasFailed = !blocks && loaded.state !== 'loading';
  useHeader({ backShow: hasFailed, backFunction: leave });
  useBackPress(true, () => hasFailed && leave());

  const toggle = () => {
    if (forum) setAgreed(!isAgreed);
    else scroll.current?.scrollTo({ y: clauseTop.current, animated: true });
  };

  if (!blocks)
    return (
      <Page white>
        {loaded.state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={loaded.reload} />}
      </Page>
    );
  return (
    <AgreementGate>
      <Page
        white
        ref={scroll}
        bar={
          <AgreementBar
            statement="Saya telah membaca, mengerti dan setuju terhadap semua ketentuan yang tercantum dalam perjanjian ini"
            isAgreed={isAgreed}
            onToggle={toggle}
            isSubmitting={isSubmitting}
            onSubmit={() => forum && submit(forum)}
          />
        }
      >
        {/* The clause starts below this text. Browsers don't report when the clause itself only moves. */}
        <View onLayout={({ nativeEvent }) => (clauseTop.current = nativeEvent.layout.height)}>
          <AgreementText html={blocks.before} styles={htmlStyles} />
        </View>
        <View style={styles.indented}>
          <DisputeClause forum={forum} onChoose={setForum} />
          <AgreementText html={blocks.after} styles={htmlStyles} numberedAfter={blocks.before} />
        </View>
      </Page>
    </AgreementGate>
  );
};

export default PpaAgreement;

const useStyles = createUseStyles(({ wp }) => ({ indented: { paddingLeft: wp(22) } }));
