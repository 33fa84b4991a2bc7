import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ProfitCard } from '@/features/trade/shared/ProfitCard';
import type { HistoryOrder } from '@/model/market';
import type { CardBackground } from '@/model/trade';
import { trackMixpanelButton, trackMixpanelPage } from '@/services/analytics';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const PAGE = 'Share Bottom Sheet';
const NEXT_BACKGROUND = { 1: 2, 2: 3, 3: 1 } as const;
const BUTTONS = {
  download: { buttonName: 'Simpan Gambar', buttonType: 'Secondary' },
  share: { buttonName: 'Bagikan', buttonType: 'Primary' },
};

interface ShareBottomSheetProps {
  /** The trade; the sheet is hidden without one. */
  data?: HistoryOrder;
  onClose: () => void;
}

/** Previews a trade's profit card and leads on to saving or sharing it. Each trade keeps its background. */
export const ShareBottomSheet = ({ data, onClose }: ShareBottomSheetProps) => {
  const styles = useStyles();
  const demoAccount = useAppSelector((state) => Boolean(activeAccountSelector(state).is_demo_account));
  const [backgrounds, setBackgrounds] = useState<Record<number, CardBackground>>({});
  useEffect(() => {
    if (data) trackMixpanelPage(PAGE);
  }, [data]);
  if (!data) return null;

  const contentBG = backgrounds[data.ticket] ?? 1;
  const proceed = (action: keyof typeof BUTTONS) => {
    trackMixpanelButton({ buttonPageName: PAGE, ...BUTTONS[action] }, { 'Image Type': 'Portrait' });
    onClose();
    navigate('OrderShareProfit', { demoAccount, data, action, contentBG });
  };
  const buttons = (
    <View style={styles.buttons}>
      <VariantButton
        noGradient
        label="Simpan Gambar"
        testID="btn_save_image"
        prepend={renderSave}
        onPress={() => proceed('download')}
      />
      <Button label="Bagikan" testID="btn_share" prepend={renderShare} onPress={() => proceed('share')} />
    </View>
  );
  return (
    <Sheet visible title="Bagikan" onClose={onClose} bar={buttons}>
      <Pressable
        role="button"
        onPress={() => setBackgrounds({ ...backgrounds, [data.ticket]: NEXT_BACKGROUND[contentBG] })}
        style={styles.preview}
      >
        <ProfitCard
          contentBG={contentBG}
          data={data}
          demoAccount={demoAccount}
          dateFormat="DD MMM YYYY"
          width={styles.card.width}
          style={styles.card}
        />
        <Label color="textGrey">Tap untuk ubah latar</Label>
      </Pressable>
    </Sheet>
  );
};

const renderSave = () => <Icon name="download" size={16} color={theme.mainColor} />;
const renderShare = () => <Icon name="share-2" size={16} color={theme.white} />;

const useStyles = createUseStyles(({ wp }) => ({
  preview: { alignSelf: 'center', alignItems: 'center', gap: wp(8) },
  card: { width: wp(190), borderRadius: wp(10) },
  buttons: { gap: wp(10) },
}));
