import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { RewardProduct } from '@/model/rewards';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate } from '@/services/navigation';
import { translate } from '@/texts';
import { Card } from '@/ui/Card';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { gradients, theme } from '@/ui/theme';
import { priceText, toPoints, useLacksLiveAccount } from '../points';
import { SaleTag } from '../SaleTag';

const NAME_LIMIT = 14;
const GREYED = [theme.noRedeem, theme.noRedeem] as const;

/** A reward, over a bar that shows how much of its price the client has. */
export const RewardProductItem = ({ item, balance }: { item: RewardProduct; balance?: number }) => {
  const styles = useStyles();
  const lacksLiveAccount = useLacksLiveAccount();
  const name = item.name ?? '';
  const [points, price] = [toPoints(balance), toPoints(item.sale_point)];
  const isOnSale = !!Number(item.is_sale);
  const isInStock = item.stock_available > 0;
  const canRedeem = !lacksLiveAccount && points >= price && isInStock;
  const percent = points >= price ? 100 : Math.floor((points * 100) / price);

  const open = () => {
    void trackMixpanelPage('Rewards Detail', {
      'Reward Category': item.category?.category_name,
      'Reward Name': name,
      'Reward Poin': item.point,
    });
    navigate('RewardDetail', { detail: item, myRewardPoint: balance });
  };
  return (
    <Pressable role="button" aria-label={`${name}, ${priceText(price)}`} onPress={open}>
      <Card style={styles.card}>
        <View style={styles.picture}>
          <SvgImage fullUri={item.image} style={styles.picture} />
        </View>
        {isOnSale && <SaleTag />}
        <View style={styles.body}>
          <Label medium tight color="dark1" numberOfLines={1}>
            {name.length < NAME_LIMIT ? name : `${name.slice(0, NAME_LIMIT)}...`}
          </Label>
          <Label size={10} color="textGrey" style={isOnSale && styles.struck}>
            {isOnSale ? priceText(item.point) : '\u00a0'}
          </Label>
          <Label bold size={13} color="blue1">
            {priceText(price)}
          </Label>
          <LinearGradient
            colors={canRedeem ? gradients.green : GREYED}
            {...gradients.position.greenButton}
            style={styles.button}
          >
            <Label bold color={canRedeem ? 'white' : 'textGrey'}>
              {translate(isInStock ? 'redeem' : 'outStock')}
            </Label>
          </LinearGradient>
        </View>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${percent}%` }]} />
        </View>
      </Card>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { width: '100%', overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1 },
  body: { padding: wp(10) },
  struck: { textDecorationLine: 'line-through' },
  button: {
    height: wp(36),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: wp(8),
    borderRadius: wp(8),
  },
  track: { height: wp(5), backgroundColor: theme.lineOuter },
  fill: { flex: 1, backgroundColor: theme.blue3 },
}));
