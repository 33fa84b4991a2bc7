import type { NewsAttributes, NewsCategory } from '@/model/content';
import type { FilterGroup, FilterOption } from '@/model/filter';

const isMajor = (code?: string) => !!code?.includes('USD');

const PRODUCT_GROUPS: { title: string; category: NewsCategory; holds?: (code?: string) => boolean }[] = [
  { title: 'Forex Major', category: 'Forex', holds: isMajor },
  { title: 'Forex Cross Pair', category: 'Forex', holds: (code) => !isMajor(code) },
  { title: 'Comodity', category: 'Komoditi' },
  { title: 'Index', category: 'Index' },
];

/** What a list's filter offers. Without a category it offers every product. */
export const filterGroups = (attributes: NewsAttributes | undefined, only?: NewsCategory): FilterGroup[] => [
  {
    title: 'Analisis',
    data: attributes?.article_type_id?.data?.map((type) => ({
      code: type.name,
      value: type.name,
      field: 'teknikal',
      ...type,
    })),
  },
  ...PRODUCT_GROUPS.filter(({ category }) => !only || category === only).map(
    ({ title, category, holds }) => ({
      title,
      data: attributes?.filter_list?.data
        ?.find(({ category_name }) => category_name === category)
        ?.symbol_list?.filter(({ code }) => holds?.(code) ?? true)
        .map((symbol) => ({ ...symbol, value: symbol.code, field: 'product' })),
    }),
  ),
];

export const filterCriteria = (selection: FilterOption[] = []) => {
  const joined = (field: string) =>
    selection.flatMap((option) => (option.field === field ? option.value : [])).join(',') || undefined;
  return { symbol: joined('product'), article_type_name: joined('teknikal') };
};
