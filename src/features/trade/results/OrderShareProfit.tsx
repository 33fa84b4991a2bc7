import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { APP_DOWNLOAD_HOST } from '@/config/settings';
import { platformName } from '@/platform/device';
import { capturePicture, pictureSize, saveToCameraRoll, sharePicture } from '@/platform/media/picture';
import { wait } from '@/platform/wait';
import { makeid } from '@/pure/ids';
import { navigate, useParams } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { IconButton } from '@/ui/buttons/IconButton';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ProfitCard } from '../shared/ProfitCard';

const ACTION_MS = 500;
const SHARE_SHEET_MS = 1000;
const CLOSE_BUTTON_MS = 1500;

const LIVE_TEXT =
  'Hai! Aku baru saja mendapatkan profit dari trading di QIVA! Kamu juga pasti bisa! Yuk, coba trading forex 0,01 lot mulai Rp500ribu! Download aplikasi di ';
const DEMO_TEXT =
  'Hai! Aku baru saja mendapatkan profit dari trading demo di QIVA! Mau coba trading beneran tapi belum paham? Yuk, belajar pakai trading demo di aplikasi QIVA! Download aplikasinya di ';

/** The profit card at full size. It saves or shares its own picture. */
const OrderShareProfit = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const { top } = useSafeAreaInsets();
  const { contentBG = 1, data, demoAccount, action } = useParams<'OrderShareProfit'>();
  const card = useRef<View>(null);
  const [size, setSize] = useState<LayoutRectangle>();
  const [canClose, setCanClose] = useState(false);

  useEffect(() => {
    const act = () => {
      if (!card.current) return;
      if (action === 'download') save(card.current).catch(() => showToast('Gambar gagal disimpan', 'error'));
      // No notice after a cancelled or failed share: the card is still on screen.
      else share(card.current, demoAccount).catch(() => {});
    };
    const timers = [setTimeout(act, ACTION_MS), setTimeout(() => setCanClose(true), CLOSE_BUTTON_MS)];
    return () => timers.forEach(clearTimeout);
  }, [action, demoAccount]);

  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {data && (
        <>
          {pictureSize && (
            <View ref={card} aria-hidden style={styles.picture}>
              <ProfitCard contentBG={contentBG} data={data} demoAccount={demoAccount} {...pictureSize} />
            </View>
          )}
          <View ref={pictureSize ? undefined : card} collapsable={false}>
            {size && (
              <ProfitCard
                contentBG={contentBG}
                data={data}
                demoAccount={demoAccount}
                width={size.width}
                height={size.height}
              />
            )}
          </View>
        </>
      )}
      {canClose && (
        <IconButton
          icon="x"
          name="Tutup"
          onPress={() => navigate('Order', { activeTab: 2, refreshId: makeid(12) })}
          style={[styles.close, { top: top + wp(16) }]}
        />
      )}
    </View>
  );
};

export default OrderShareProfit;

const save = async (card: View) => {
  await saveToCameraRoll(card, `IMG_${Date.now()}.png`);
  showToast('Gambar Berhasil di Simpan');
};

const share = async (card: View, isDemo?: boolean) => {
  const name = `IMG_${Date.now()}`;
  const picture = await capturePicture(card);
  const text = `${isDemo ? DEMO_TEXT : LIVE_TEXT}${APP_DOWNLOAD_HOST}/mobile-app`;
  await wait(SHARE_SHEET_MS);
  await sharePicture(picture, name, platformName === 'android' ? text : undefined);
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: theme.stepBg },
  /** In a browser: the copy to be captured, hidden under the card that is shown. */
  picture: { position: 'absolute' },
  close: {
    position: 'absolute',
    right: wp(16),
    padding: wp(5),
    borderRadius: wp(15),
    backgroundColor: theme.white,
  },
}));
