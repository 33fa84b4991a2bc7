import { useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import {
  TRADING_VIEW_URL_COMMODITY,
  TRADING_VIEW_URL_FOREX,
  TRADING_VIEW_URL_INDEX,
} from '@/config/settings';
import { openUrl } from '@/platform/linking/openUrl';
import { showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { TextLink } from '@/ui/buttons/TextLink';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Label } from '@/ui/Label';
import { Dialog } from '@/ui/sheets/Dialog';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useProduct } from './useProduct';

const MARKETS = {
  FOREX: { label: 'Forex', address: TRADING_VIEW_URL_FOREX },
  INDEX: { label: 'Index', address: TRADING_VIEW_URL_INDEX },
  COMMODITY: { label: 'Futures/Commodity', address: TRADING_VIEW_URL_COMMODITY },
};
const UNKNOWN_MARKET = { label: '', address: TRADING_VIEW_URL_INDEX };

interface TradingViewLogoProps {
  symbolId: string;
  alignLeft?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The attribution under every chart. Its link asks before it leaves the app. */
export const TradingViewLogo = ({ symbolId, alignLeft, rootStyle, textStyle }: TradingViewLogoProps) => {
  const styles = useStyles();
  const type = useProduct(symbolId)?.type;
  const { label, address } = (type && MARKETS[type]) || UNKNOWN_MARKET;
  const [isAsking, setAsking] = useState(false);
  return (
    <View style={[styles.line, alignLeft && styles.left, rootStyle]}>
      <Label size={10} color="textGrey" style={textStyle}>
        {`${label} Chart Oleh `}
        <TextLink color="blue1" onPress={() => setAsking(true)}>
          TradingView
        </TextLink>
      </Label>
      <TradingViewPopup visible={isAsking} address={address} onDismiss={() => setAsking(false)} />
    </View>
  );
};

interface PopupProps {
  visible: boolean;
  address: string;
  onDismiss: () => void;
}

const TITLE = 'Buka Tautan di Browser';

const TradingViewPopup = ({ visible, address, onDismiss }: PopupProps) => {
  const styles = useStyles();
  const open = async () => {
    if (await openUrl(address)) onDismiss();
    else showToast('Tidak dapat membuka tautan', 'error');
  };
  return (
    <Dialog visible={visible} name={TITLE} onClose={onDismiss} style={styles.popup}>
      <Label role="heading" bold center size={16} color="dark1">
        {TITLE}
      </Label>
      <Label center color="pendingTitle" style={styles.question}>
        Apakah Anda yakin ingin membuka tautan di web browser?
      </Label>
      <Button label="Buka Tautan" onPress={open} />
      <VariantButton noGradient label="Batalkan" onPress={onDismiss} />
    </Dialog>
  );
};

const useStyles = createUseStyles(({ hp, sp, wp }) => ({
  line: { height: hp(40), alignItems: 'center', justifyContent: 'center', backgroundColor: theme.lightGrey },
  left: { alignItems: 'flex-start', paddingLeft: wp(20) },
  popup: { width: sp(295), gap: sp(10), paddingVertical: sp(24), paddingHorizontal: sp(20) },
  question: { marginBottom: sp(8) },
}));
