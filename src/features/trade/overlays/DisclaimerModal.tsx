import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { scrollerProps } from '@/platform/input/desktop';
import { CONNECTION_TEXT } from '@/pure/replies';
import { submitChartDisclaimer } from '@/services/api/markets';
import { getSessionId } from '@/services/installation';
import { submitRequest } from '@/services/request/submit';
import { loadDisclaimerText } from '@/services/session';
import { store, useAppSelector } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { closeTradeDisclamerModal, showToast } from '@/store/overlays';
import { accountIdSelector, activeAccountSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Label } from '@/ui/Label';
import { Backdrop } from '@/ui/sheets/Backdrop';
import { Layer } from '@/ui/sheets/Layer';
import { createUseStyles } from '@/ui/styles';
import { theme as colors } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';

/** Asks before every order while one-click trading is off, and can switch it on. */
export const DisclaimerModal = () =>
  useAppSelector(({ generalReducer }) => generalReducer.disclaimerModal.visible) && <Disclaimer />;

const Disclaimer = () => {
  const styles = useStyles();
  const { disclaimerConfig, isLandscape, theme } = useAppSelector(
    ({ generalReducer }) => generalReducer.disclaimerModal,
  );
  const [isTicked, setTicked] = useState(false);
  useBackPress(true, closeTradeDisclamerModal);
  useEffect(() => {
    // The text failed to load at the sign-in.
    if (!disclaimerConfig) void loadDisclaimerText();
  }, [disclaimerConfig]);
  const isDark = theme === 0;
  const textColor = isDark ? 'tabTextColor' : 'dark2';
  const title = translate('disclaimer');
  const text = disclaimerConfig?.description?.id;

  return (
    <Layer>
      <Backdrop />
      <View style={[StyleSheet.absoluteFill, styles.place]}>
        <View
          role="dialog"
          aria-label={title}
          tabIndex={-1}
          style={[styles.card, isLandscape && styles.landscape, isDark && styles.dark]}
        >
          <View style={styles.header}>
            <Label role="heading" bold size={16} color={isDark ? 'white' : 'dark1'}>
              {title}
            </Label>
            <IconButton
              icon="x"
              name="Tutup"
              fontSize={20}
              color={colors[textColor]}
              onPress={closeTradeDisclamerModal}
            />
          </View>
          <ScrollView {...scrollerProps} style={styles.text}>
            <Label size={isLandscape ? 10 : 12} color={textColor}>
              {text}
            </Label>
          </ScrollView>
          {/* The disclaimer can't be waived for good while its text is missing. */}
          {!!text && (
            <Checkbox
              label={translate('dont-show')}
              value={isTicked}
              onCheckChange={setTicked}
              labelStyle={{ color: colors[textColor] }}
            />
          )}
          <Button label={translate('i-agree')} onPress={() => void agree(isTicked)} />
        </View>
      </View>
    </Layer>
  );
};

const agree = async (isTicked: boolean) => {
  // Closing empties `onSubmit`, so a second tap finds no order.
  const { disclaimerModal, currentSettings } = store.getState().generalReducer;
  if (!disclaimerModal.onSubmit) return;
  closeTradeDisclamerModal();
  if (isTicked && !(await recordAgreement())) return;
  await disclaimerModal.onSubmit(isTicked || currentSettings.one_click_trading);
};

const recordAgreement = async () => {
  const { id, is_demo_account } = activeAccountSelector(store.getState());
  const consent = {
    account_mode: is_demo_account ? 'DEMO' : 'LIVE',
    account: id,
    unique_id: getSessionId(),
  } as const;
  // The loader keeps the order from being submitted a second time meanwhile.
  const { end } = await submitRequest(() => submitChartDisclaimer(consent), {
    loader: true,
    onError: () =>
      showToast(`Persetujuan gagal disimpan, transaksi tidak dikirim. ${CONNECTION_TEXT}`, 'error'),
  });
  if (end === 'done' && id === accountIdSelector(store.getState()))
    store.dispatch(setCurrentSettings({ one_click_trading: true }));
  return end === 'done';
};

const useStyles = createUseStyles(({ nz }) => ({
  place: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  card: {
    width: '88%',
    maxHeight: '76%',
    gap: nz(16),
    padding: nz(20),
    borderRadius: nz(12),
    backgroundColor: colors.white,
  },
  landscape: { width: '70%', maxHeight: '90%', gap: nz(8), paddingVertical: nz(12) },
  dark: { backgroundColor: colors.nightSheet },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexGrow: 0, flexShrink: 1 },
}));
