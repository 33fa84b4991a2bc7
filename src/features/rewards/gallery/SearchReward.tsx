import { View } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import { getRewardItem } from '@/services/api/rewards';
import { asOnePage } from '@/services/hooks/asOnePage';
import { useParams } from '@/services/navigation';
import { useSizes } from '@/ui/sizes';
import { GridList } from '@/features/content/shared/Grid';
import { EmptyProduct, SearchPage } from '@/features/content/shared/SearchPage';
import { useSearch } from '@/features/content/shared/useSearch';
import { RewardProductItem } from './RewardProductItem';

const SearchReward = () => {
  const { wp } = useSizes();
  const { rewardPoint } = useParams<'SearchReward'>();
  const search = useSearch(getRewardItem, ({ data }, keyword) => {
    const result = data?.length ? 'Rewards Result' : 'No Result';
    void trackMixpanelPage('Rewards Search', { 'Search Result Rewards': result, 'Keyword Rewards': keyword });
  });
  return (
    <SearchPage
      search={search}
      placeholder="Ketik Kata Kunci"
      onSubmit={() => search.submit({ filter_title: search.text.toLowerCase() })}
    >
      <GridList
        list={asOnePage(search)}
        header={<View style={{ height: wp(16) }} />}
        renderCard={(item) => <RewardProductItem item={item} balance={rewardPoint?.data?.total_point} />}
        empty={<EmptyProduct />}
      />
    </SearchPage>
  );
};

export default SearchReward;
