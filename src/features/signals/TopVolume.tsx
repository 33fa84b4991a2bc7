import { useEffect, useState } from 'react';
import { RefreshControl, ScrollView, View } from 'react-native';
import { BRAZE_LOGS, brazeLog } from '@/services/analytics';
import { getTopTrending } from '@/services/api/markets';
import { useDidUpdateEffect, useInFront, useLoad } from '@/services/hooks';
import { useQuoteFeed } from '@/services/live';
import { store, useAppSelector } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { productFinder, symbolFinderTopVolume } from '@/store/productFinder';
import { activeAccountSelector } from '@/store/selectors';
import { Label } from '@/ui/Label';
import { HelpSheet, HelpTopic } from '@/ui/sheets/HelpSheet';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { hasDoneTutorial } from '@/ui/tours';
import { IntroRow } from './IntroRow';
import { RowsLoading } from './RowsLoading';
import { COLUMN_WIDTHS, TopVolumeItem } from './TopVolumeItem';

/** The products that the most accounts hold. */
const TopVolume = () => {
  const styles = useStyles();
  const server = useAppSelector((state) => activeAccountSelector(state).server);
  const { data, state, reload } = useLoad(getTopTrending, { server });
  const isInFront = useInFront();
  useDidUpdateEffect(() => {
    if (isInFront) reload();
  }, [isInFront]);
  // No row shows a price, but this way the product page opens with one.
  useQuoteFeed(
    (data ?? []).flatMap(({ product_code }) => {
      const product = productFinder(product_code);
      return (product && symbolFinderTopVolume(product.product)) ?? [];
    }),
  );

  useEffect(() => {
    brazeLog(BRAZE_LOGS.topVolume);
    if (!hasDoneTutorial('TOP_VOLUME_TOUR')) store.dispatch(openTutorialScreen('TOP_VOLUME_TOUR'));
  }, []);

  const [isExplained, setExplained] = useState(false);
  const [isPulled, setPulled] = useState(false);
  if (isPulled && state !== 'loading') setPulled(false);
  const refresh = () => {
    reload();
    setPulled(true);
  };

  return (
    <>
      <ScrollView
        style={styles.page}
        stickyHeaderIndices={[1]}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isPulled}
            onRefresh={refresh}
            colors={[theme.mainColor]}
            tintColor={theme.mainColor}
          />
        }
      >
        <IntroRow
          icon="star"
          text="10 produk terpopuler yang paling banyak dibuka posisinya oleh berbagai akun di QIVA. Daftar ini diperbarui secara berkala."
          onPress={() => setExplained(true)}
        />
        <View>
          <View style={styles.head}>
            {['Posisi', 'Produk', '% Akun Buka Posisi'].map((title, column) => (
              <Label
                key={title}
                medium
                center
                size={10}
                color="textGrey"
                style={{ width: COLUMN_WIDTHS[column] }}
              >
                {title}
              </Label>
            ))}
          </View>
        </View>
        <View style={styles.rows}>
          {data?.length ? (
            data.map((item, index) => <TopVolumeItem key={index} item={item} index={index} />)
          ) : state === 'loading' ? (
            <RowsLoading count={10} height={66} />
          ) : state === 'failed' ? (
            <LoadFailed onRetry={reload} />
          ) : (
            <NoResultContent image="signalIndex" title="Belum Ada Produk Trending" />
          )}
        </View>
      </ScrollView>
      <TopVolumeInfoBottomSheet visible={isExplained} closeModal={() => setExplained(false)} />
    </>
  );
};

const TopVolumeInfoBottomSheet = ({ visible, closeModal }: { visible: boolean; closeModal: () => void }) => (
  <HelpSheet visible={visible} name="Produk Trending" onClose={closeModal}>
    <HelpTopic
      title="Produk Trending"
      paragraphs={[
        'Halaman ini menampilkan produk yang paling banyak ditradingkan di QIVA, dihitung berdasarkan jumlah akun yang memiliki posisi terbuka sebuah produk dibandingkan dengan total seluruh akun yang memiliki posisi terbuka di QIVA.',
        'Posisi trending dapat berubah sesuai dengan aktivitas pengguna.',
      ]}
    />
    <HelpTopic
      title="Open Position Ratio"
      paragraphs={[
        'Rasio perbandingan lot posisi BUY dan SELL terbuka suatu produk di QIVA, terhadap total lot terbuka pada produk tersebut. Anda dapat mengikuti atau melawan arah pergerakan pasar.',
        'Kedua data ini terus diperbarui secara berkala setiap 10 menit.',
      ]}
    />
  </HelpSheet>
);

const useStyles = createUseStyles(({ wp }) => ({
  page: { backgroundColor: theme.lightGrey1 },
  head: {
    flexDirection: 'row',
    paddingHorizontal: wp(20),
    paddingVertical: wp(12),
    backgroundColor: theme.lightGrey1,
  },
  rows: { gap: wp(8), paddingHorizontal: wp(20), paddingBottom: wp(48) },
}));

export default TopVolume;
