import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { getConfig } from '@/services/api/content';
import { submitChartOneClickAgreement } from '@/services/api/markets';
import { useLoad, useSubmit } from '@/services/hooks';
import { getSessionId } from '@/services/installation';
import { accountScope } from '@/services/session';
import { store } from '@/store';
import { setCurrentSettings, setOneClickTradeOverhaul } from '@/store/general';
import { filterCurrentAccountOCT } from '@/store/productFinder';
import { activeAccountSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Html, loadHtmlRenderer } from '@/ui/html/Html';
import { Sheet } from '@/ui/sheets/Sheet';
import { useSizes } from '@/ui/sizes';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { usePalette } from '../palette';

/** The text is styled for a white background. A dark sheet ignores these styles. */
const PAPER_COLORS = ['color', 'background', 'background-color'];

interface AgreementProps {
  visible: boolean;
  onAgreed: () => void;
  onClose: () => void;
}

/** What an account accepts once before it trades with one click. */
export const AgreementBottomSheet = ({ visible, onAgreed, onClose }: AgreementProps) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const { isDark } = usePalette();
  const { state, data, reload } = useLoad(readAgreement, visible ? undefined : null, { perAccount: false });
  const agreement = data?.id?.content;
  const [isTicked, setTicked] = useState(false);
  const canAccept = isTicked && !!agreement;
  const [submit, isSubmitting] = useSubmit(submitChartOneClickAgreement);
  const opening = useRef<object>(undefined);
  useEffect(() => {
    opening.current = visible ? {} : undefined;
    return () => void (opening.current = undefined);
  }, [visible]);

  const accept = async () => {
    const { id: account, is_demo_account } = activeAccountSelector(store.getState());
    const stay = accountScope.current();
    const own = opening.current;
    const account_mode = is_demo_account ? 'DEMO' : 'LIVE';
    const outcome = await submit({ account_mode, account, unique_id: getSessionId() });
    const isDone = outcome?.end === 'done' && !stay.isOver();
    if (isDone) {
      recordAgreement();
      onAgreed();
    }
    // A user who has closed the sheet meanwhile doesn't expect to trade with one click.
    if (!outcome || own !== opening.current) return;
    if (isDone) store.dispatch(setOneClickTradeOverhaul({ isActive: true }));
    onClose();
  };

  const text = { fontFamily: fonts.regular, color: isDark ? theme.tabTextColor : theme.black };
  const tags = { text, h3: { ...text, marginBottom: wp(8) }, p: { ...text, ...styles.paragraph } };
  const bar = (
    <>
      <Checkbox
        label="Saya telah memahami dan menyetujui semua syarat ketentuan di atas"
        value={isTicked}
        onCheckChange={setTicked}
        rootStyle={styles.consent}
        labelStyle={isDark && styles.darkConsent}
      />
      <Button
        label="Aktifkan Fitur One Click Trading"
        noGradient={!canAccept}
        disabled={!canAccept}
        isSubmitting={isSubmitting}
        onPress={accept}
        style={!canAccept && styles.inactive}
        labelStyle={!canAccept && styles.inactiveLabel}
      />
    </>
  );
  return (
    <Sheet visible={visible} name="One Click Trading" isDark={isDark} onClose={onClose} bar={bar}>
      {agreement ? (
        <Html source={agreement} styles={tags} ignoredStyles={isDark ? PAPER_COLORS : undefined} />
      ) : state === 'loading' ? (
        <ActivityIndicator color={theme.mainColor} />
      ) : (
        <NotLoaded onRetry={reload} />
      )}
    </Sheet>
  );
};

/** Reads the text and loads its renderer. Fails without either: nobody can accept a text they can't see. */
const readAgreement = async () => {
  const known = store.getState().generalReducer.currentSettings.agreement_html;
  const [reply] = await Promise.all([
    known ? { data: { id: known } } : getConfig({ type: 'one_click_agreement', _content_for: 'mobile' }),
    loadHtmlRenderer().catch(() => Promise.reject('Network Error')),
  ]);
  return reply;
};

const recordAgreement = () => {
  // Settings that an earlier version has stored can lack the list.
  const { list_account_oct: entries = [] } = store.getState().generalReducer.currentSettings;
  const [own] = filterCurrentAccountOCT(entries);
  const list_account_oct = entries.map((entry) => (entry === own ? { ...entry, is_agree: true } : entry));
  store.dispatch(setCurrentSettings({ list_account_oct, show_agreement_trading: true }));
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  paragraph: { fontSize: nz(11), lineHeight: nz(17), marginBottom: wp(8) },
  consent: { marginBottom: wp(14) },
  darkConsent: { color: '#F2F2F2' },
  inactive: { backgroundColor: theme.inactive },
  inactiveLabel: { color: theme.suspended },
}));
