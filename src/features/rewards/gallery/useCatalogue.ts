import { useRef, useState } from 'react';
import type { RewardProduct } from '@/model/rewards';
import { getDashboardRewards } from '@/services/api/rewards';
import { settle } from '@/services/request/settle';

interface Shelf {
  data?: RewardProduct[];
  state: 'loading' | 'ready' | 'failed';
}

/** The products by category. A list that has been read is kept, also while it is read again. */
export const useCatalogue = () => {
  const [shelves, setShelves] = useState<Record<string, Shelf | undefined>>({});
  const latest = useRef<Record<string, unknown>>({});
  const update = (category: string, change: Shelf) =>
    setShelves((before) => ({ ...before, [category]: { ...before[category], ...change } }));

  const load = async (category: string) => {
    update(category, { state: 'loading' });
    const request = settle(() => getDashboardRewards({ category }));
    latest.current[category] = request;
    const outcome = await request;
    if (latest.current[category] !== request) return;
    update(
      category,
      outcome.end === 'done' ? { state: 'ready', data: outcome.reply.data ?? [] } : { state: 'failed' },
    );
  };
  return { shelves, load };
};
