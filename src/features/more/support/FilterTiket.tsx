import { useState } from 'react';
import { activeOptions, allOptions, CheckboxFilter } from '@/features/content/shared/CheckboxFilter';
import { type ParamsOf, useParams } from '@/services/navigation';

const initialChoice = (params: ParamsOf<'filterTiket'>) => {
  const { listData, initialSelectAll, initialMultipleSelect } = params;
  if (params.useSelectAll) return activeOptions(listData);
  return allOptions(listData).filter(({ value }) =>
    initialMultipleSelect ? initialMultipleSelect.some((option) => option.value === value) : initialSelectAll,
  );
};

const FilterTiket = () => {
  const params = useParams<'filterTiket'>();
  const [chosen, setChosen] = useState(() => initialChoice(params));
  return (
    <CheckboxFilter params={params} chosen={chosen} onChange={setChosen} onReset={() => setChosen([])} />
  );
};

export default FilterTiket;
