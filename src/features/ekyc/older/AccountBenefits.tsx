import { View } from 'react-native';
import type { Id } from '@/model/api';
import { liveAttributes } from '@/services/api/registration';
import { useLoad } from '@/services/hooks';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** What a type of account has and lacks, in the server's own sentences. */
export const AccountBenefits = ({ productId, typeId }: { productId: Id; typeId: Id }) => {
  const styles = useStyles();
  const { data, state, reload } = useLoad(
    (transaction_type_id: Id) => liveAttributes({ type: 'rate', product_id: productId, transaction_type_id }),
    typeId,
  );
  if (state === 'failed') return <NotLoaded onRetry={() => reload()} />;
  if (state === 'loading')
    return (
      <LoadingPlaceholderContainer>
        <LoadingPlaceholder style={[styles.box, styles.skeleton]} />
      </LoadingPlaceholderContainer>
    );
  if (!data?.benefit?.length) return null;
  return (
    <View style={[styles.box, styles.tint]}>
      {data.benefit.map(({ description, benefit_type }) => (
        <View key={description} style={styles.row}>
          {benefit_type === 'pros' ? (
            <Icon name="circle-check" size={16} color={theme.greenDemo} />
          ) : (
            <Icon name="circle-x" size={16} color={theme.red1} />
          )}
          <Label style={styles.text}>{description}</Label>
        </View>
      ))}
      {data.minimum_deposit_info?.map((line, index) => (
        <Label key={line} medium style={index === 0 && styles.rule}>
          {line}
        </Label>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  box: { gap: wp(6), marginTop: wp(12), padding: wp(12), borderRadius: wp(8) },
  tint: { backgroundColor: theme.green1 },
  skeleton: { height: wp(120) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  text: { flex: 1 },
  rule: { paddingTop: wp(6), borderTopWidth: 1, borderColor: theme.lineOuter },
}));
