import { NoResultContent } from '@/ui/states/NoResultContent';
import { NoTransaction } from '@/ui/states/NoTransaction';

const types = ['open', 'pending', 'history', 'Point History', 'Redeem History'].concat([
  'Bank Account',
  'Bank Account Demo',
  'reward-product',
  'notification',
]);
const pageButton = { label: 'Tambah Favorit', onPress: () => {} };

export const examples = {
  ...Object.fromEntries(types.map((type) => [type, () => <NoTransaction type={type} />])),
  'title only': () => <NoResultContent />,
  whole: () => (
    <NoResultContent
      image="noRewards"
      title="Belum Ada Favorit"
      subTitle="Pilih produk yang ingin Anda pantau."
      pageButton={pageButton}
    />
  ),
};
