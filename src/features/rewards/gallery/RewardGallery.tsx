import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { capitalizeFirstLetterString } from '@/pure/texts';
import { getRewardCategoryList, getRewardMyPoints } from '@/services/api/rewards';
import { useLoad } from '@/services/hooks';
import { asOnePage } from '@/services/hooks/asOnePage';
import { navigate } from '@/services/navigation';
import { Chip } from '@/ui/Chip';
import { Label } from '@/ui/Label';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { GridList } from '@/features/content/shared/Grid';
import { SearchEntry } from '@/features/content/shared/SearchEntry';
import type { RewardTabProps } from '../tabProps';
import { RewardPointSection } from './RewardPointSection';
import { RewardProductItem } from './RewardProductItem';
import { useCatalogue } from './useCatalogue';

const FIRST_CATEGORY = 'travel';

export const RewardGallery = ({ returns, onChoose }: RewardTabProps) => {
  const styles = useStyles();
  const points = useLoad(getRewardMyPoints, undefined, { perAccount: false });
  const categories = useLoad(getRewardCategoryList, undefined, { perAccount: false });
  const { shelves, load } = useCatalogue();
  const [selected, setSelected] = useState(FIRST_CATEGORY);
  const layoutElement = useLayoutElement(PAGE_ELEMENT.rewardGallery);
  const reload = (category: string) => {
    void load(category);
    points.reload();
    categories.reload();
  };
  const read = useEffectEvent((isReturn: boolean) =>
    isReturn ? reload(FIRST_CATEGORY) : void load(FIRST_CATEGORY),
  );
  useEffect(() => read(returns > 0), [returns]);

  const choose = (category: string) => {
    setSelected(category);
    onChoose(capitalizeFirstLetterString(category));
    if (!shelves[category]?.data) void load(category);
  };

  // The cards show progress against the points, so they wait for them.
  const shelf = points.reply || points.state === 'failed' ? shelves[selected] : undefined;
  // When all three requests have failed, one notice with a retry covers them.
  const hasNothing = [points, categories, shelf].every((read) => read?.state === 'failed' && !read.data);
  const header = (
    <View style={styles.header}>
      <RewardPointSection
        points={points.data}
        onRetry={points.state === 'loading' ? undefined : points.reload}
      />
      <View {...layoutElement}>
        <SearchEntry
          label="Cari Hadiah"
          onPress={() => navigate('SearchReward', { rewardPoint: points.reply })}
        />
      </View>
      <Label role="heading" bold size={14} color="dark1">
        Kategori Hadiah
      </Label>
      {!categories.data && categories.state === 'failed' ? (
        <NotLoaded onRetry={categories.reload} />
      ) : (
        <HorizontalScroll
          role="tablist"
          ground={theme.lightGrey1}
          style={styles.chipRow}
          contentContainerStyle={styles.chips}
        >
          {categories.data?.map(({ category_code: code, category_name }) => (
            <Chip
              key={code}
              label={category_name}
              isCurrent={code === selected}
              onPress={() => choose(code)}
            />
          ))}
        </HorizontalScroll>
      )}
    </View>
  );
  return (
    <GridList
      list={asOnePage({ state: 'loading', ...shelf, reload: () => reload(selected) })}
      header={hasNothing ? undefined : header}
      renderCard={(item) => <RewardProductItem item={item} balance={points.data?.total_point} />}
      empty={<NoTransaction type="reward-product" />}
    />
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  header: { gap: wp(12), paddingVertical: wp(16) },
  chipRow: { minHeight: nz(36), marginHorizontal: wp(-20) },
  chips: { gap: wp(8), paddingHorizontal: wp(20) },
}));
