import { useState } from 'react';
import { submitChartOneClickAgreement } from '@/services/api/markets';
import { useSubmit } from '@/services/hooks';
import { getSessionId } from '@/services/installation';
import { accountScope } from '@/services/session';
import { store, useAppSelector } from '@/store';
import { setCurrentSettings, setOneClickTradeOverhaul } from '@/store/general';
import { filterCurrentAccountOCT } from '@/store/products';
import { activeAccountSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Html } from '@/ui/html/Html';
import { Sheet } from '@/ui/sheets/Sheet';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { usePalette } from '../palette';

interface AgreementProps {
  visible: boolean;
  onAgreed: () => void;
  onClose: () => void;
}

/** What an account accepts once before it trades with one click. */
export const AgreementBottomSheet = ({ visible, onAgreed, onClose }: AgreementProps) => {
  const styles = useStyles();
  const { isDark } = usePalette();
  const agreement = useAppSelector((state) => state.generalReducer.currentSettings.agreement_html);
  const [isTicked, setTicked] = useState(false);
  const [submit, isSubmitting] = useSubmit(submitChartOneClickAgreement);

  const accept = async () => {
    const { id: account, is_demo_account } = activeAccountSelector(store.getState());
    const stay = accountScope.current();
    const account_mode = is_demo_account ? 'DEMO' : 'LIVE';
    const outcome = await submit({ account_mode, account, unique_id: getSessionId() });
    if (outcome?.end === 'done' && !stay.isOver()) {
      recordAgreement();
      onAgreed();
    }
    if (outcome) onClose();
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
        noGradient={!isTicked}
        disabled={!isTicked}
        isSubmitting={isSubmitting}
        onPress={accept}
        style={!isTicked && styles.inactive}
        labelStyle={!isTicked && styles.inactiveLabel}
      />
    </>
  );
  return (
    <Sheet visible={visible} name="One Click Trading" isDark={isDark} onClose={onClose} bar={bar}>
      <Html source={agreement ? agreement.content : ''} styles={tags} />
    </Sheet>
  );
};

const recordAgreement = () => {
  const entries = store.getState().generalReducer.currentSettings.list_account_oct;
  const [own] = filterCurrentAccountOCT(entries);
  const list_account_oct = entries.map((entry) => (entry === own ? { ...entry, is_agree: true } : entry));
  store.dispatch(setCurrentSettings({ list_account_oct, show_agreement_trading: true }));
  store.dispatch(setOneClickTradeOverhaul({ isActive: true }));
};

const useStyles = createUseStyles(() => ({
  paragraph: { fontSize: nz(11), lineHeight: nz(17), marginBottom: wp(8) },
  consent: { marginBottom: wp(14) },
  darkConsent: { color: '#F2F2F2' },
  inactive: { backgroundColor: theme.inactive },
  inactiveLabel: { color: theme.suspended },
}));
