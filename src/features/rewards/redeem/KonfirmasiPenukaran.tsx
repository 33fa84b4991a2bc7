import { View } from 'react-native';
import { redeemProduct } from '@/services/api/rewards';
import { useSubmit } from '@/services/hooks';
import { closeBeneath, navigate, replace, useParams } from '@/services/navigation';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { REDEMPTIONS_TAB } from '../tabProps';
import { usePerson } from '../usePerson';
import { SendButtons } from './SendButtons';

const stay = () => {};

const showRedemptions = () => {
  replace('reward', { activeTabIndex: REDEMPTIONS_TAB });
  closeBeneath(['reward']);
};

const KonfirmasiPenukaran = () => {
  const styles = useStyles();
  const { type, dataRewards, valuesDomisili, values, label = {} } = useParams<'KonfirmasiRewards'>();
  const person = usePerson();
  const [submit, isSubmitting] = useSubmit(redeemProduct, {
    screen: 'Redeem',
    successText: 'Berhasil Redeem Reward',
    // Closed afterwards, since these pages would offer the spent points again.
    flow: ['RewardDetail', 'TukarRewards', 'KonfirmasiRewards'],
    onDone: () => navigate('SuksesRedeem'),
    onUnknown: showRedemptions,
  });
  // Keeps the user here until the outcome is known. The `flow` already prevents a second sending.
  useBackPress(isSubmitting, stay);
  useHeader({ backFunction: isSubmitting ? stay : undefined });

  const body = type === 'digital' ? dataRewards : (valuesDomisili ?? values);
  const manual = body?.address_type === 'manual' ? body : undefined;
  const address = manual
    ? [
        manual.address,
        label.province_id,
        label.kabupaten_id,
        label.kelurahan_id,
        label.kecamatan_id,
        manual.zip_code,
      ].join(',')
    : person.address;
  const rows = [
    ['Nama Penerima', manual?.receiver_name ?? person.name],
    ['No. Handphone', manual?.receiver_mobile_phone ?? person.phone],
    type === 'digital' ? ['Email', person.email] : ['Alamat Pengiriman', address],
  ];
  return (
    <Page white bar={<SendButtons isSubmitting={isSubmitting} onSend={() => body?.sku_id && submit(body)} />}>
      <View style={styles.title}>
        <Label bold center size={15} color="dark1">
          {translate('KonfirmasiRewards')}
        </Label>
        <Label center color="textGrey">
          Silakan periksa kembali informasi penerima Rewards yang telah Anda isi.
        </Label>
      </View>
      {rows.map(([title, value]) => (
        <View key={title} style={styles.row}>
          <Label color="textGrey">{title}</Label>
          <Label medium size={14}>
            {value}
          </Label>
        </View>
      ))}
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  title: {
    gap: wp(6),
    paddingVertical: wp(20),
    borderBottomWidth: 1,
    borderBottomColor: theme.metagroupBorder,
  },
  row: { gap: wp(2), marginTop: wp(18) },
}));

export default KonfirmasiPenukaran;
