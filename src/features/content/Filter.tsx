import { useEffect, useState } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { type ParamsOf, pop, useParams } from '@/services/navigation';
import { activeOptions, CheckboxFilter } from './shared/CheckboxFilter';

type Params = Partial<ParamsOf<'Filter'>>;

const TRACKED_PAGES: Record<string, string> = {
  'Course Filter': 'Education Academy - Filter',
  'Tutorial Search': 'Education Tutorial filter',
};

const ofFirstGroup = ({ listData }: Params, value: string | number) =>
  listData?.[0]?.data?.filter((option) => option.value === value) ?? [];

const initialChoice = (params: Params) => {
  if (params.useSelectAll && !params.tutorialLevel) return activeOptions(params.listData);
  if (params.level) return ofFirstGroup(params, params.level);
  return params.tutorialLevel ?? ofFirstGroup(params, 0);
};

/** The filter page of the news, the courses, the tutorials and the push settings. */
const Filter = () => {
  const params = useParams<'Filter'>();
  const { title = '', callback, listData } = params;
  const [chosen, setChosen] = useState(() => initialChoice(params));
  // A link can open another list above this page. Its filter button then leads back here with other options.
  const [shownList, setShownList] = useState(listData);
  if (shownList !== listData) {
    setShownList(listData);
    setChosen(initialChoice(params));
  }
  useEffect(() => void trackMixpanelPage(TRACKED_PAGES[title] ?? 'Other Signal Configuration'), [title]);

  const reset = () => {
    const defaults = ofFirstGroup(params, 0);
    setChosen(defaults);
    callback?.(listData ? defaults : chosen);
    if (listData) pop();
  };
  return <CheckboxFilter params={params} chosen={chosen} onChange={setChosen} onReset={reset} />;
};

export default Filter;
