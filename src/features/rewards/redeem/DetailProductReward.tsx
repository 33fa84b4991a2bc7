import { View } from 'react-native';
import { getRewardProductDetail } from '@/services/api/rewards';
import { useLoad } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Html } from '@/ui/html/Html';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pill } from '@/ui/Pill';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { ArticleLoading } from '@/features/content/shared/ArticleLoading';
import { isYes } from '@/pure/forms';
import { openLiveAccount, priceText, toPoints, useLacksLiveAccount } from '../points';
import { SaleTag } from '../SaleTag';

const DetailProductReward = () => {
  const styles = useStyles();
  const { detail, myRewardPoint } = useParams<'RewardDetail'>();
  const lacksLiveAccount = useLacksLiveAccount();
  const query = detail ? { product_id: detail.product_id } : null;
  const { data: product, state, reload } = useLoad(getRewardProductDetail, query, { perAccount: false });
  if (!product)
    return (
      <Page wide white>
        {state === 'loading' ? <ArticleLoading pictureHeight={280} /> : <LoadFailed onRetry={reload} />}
      </Page>
    );

  const { sku_id, stock_available = 0 } = product.variants?.[0]?.options ?? {};
  const isInStock = stock_available > 0;
  const isOnSale = isYes(product.is_sale);
  const canRedeem = !!sku_id && isInStock && Number(myRewardPoint) >= toPoints(product.sale_point);
  const redeem = () => {
    if (!sku_id) return;
    const dataRewards = { sku_id, trackname: product.name, address_type: 'domisili' } as const;
    if (product.category_product === 'digital')
      navigate('KonfirmasiRewards', { dataRewards, type: 'digital' });
    else navigate('TukarRewards', { dataRewards });
  };
  const button = lacksLiveAccount ? (
    <SubmitButton isReady label="Buat Akun Live" onPress={openLiveAccount} />
  ) : (
    <SubmitButton isReady={canRedeem} label="Tukar" onPress={redeem} />
  );
  return (
    <Page wide white bar={button}>
      <View style={styles.band}>
        <View style={styles.picture}>
          <SvgImage fullUri={product.images?.[0]?.image} style={styles.picture} />
          {isOnSale && <SaleTag />}
        </View>
      </View>
      <View style={styles.body}>
        <Label role="heading" bold size={16} color="dark1">
          {product.name}
        </Label>
        <View style={styles.offer}>
          <View>
            {isOnSale && (
              <Label color="textGrey" style={styles.struck}>
                {priceText(product.point)}
              </Label>
            )}
            <Label bold size={18} color="blue1">
              {priceText(product.sale_point)}
            </Label>
          </View>
          <Pill
            label={isInStock ? 'Stok Tersedia' : 'Stok Tidak Tersedia'}
            color={isInStock ? 'blue1' : 'outStock'}
          />
        </View>
        <Html source={product.full_description ?? ''} />
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  band: { alignItems: 'center', paddingTop: wp(20) },
  picture: { width: wp(320), height: wp(320), borderRadius: wp(8), overflow: 'hidden' },
  body: { gap: wp(10), padding: wp(20) },
  offer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  struck: { textDecorationLine: 'line-through' },
}));

export default DetailProductReward;
