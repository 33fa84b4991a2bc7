import { useRef } from 'react';
import { getGenerateAlias } from '@/services/api/partners';
import { submitRequest } from '@/services/request/submit';

/** Suggests an alias. A late suggestion doesn't replace what has been typed, suggested or sent since. */
export const useAliasSuggestion = (onSuggest: (alias: string) => void) => {
  const latestAction = useRef(0);
  const keepAlias = () => (latestAction.current += 1);
  const suggest = async () => {
    const action = keepAlias();
    await submitRequest(getGenerateAlias, {
      onDone: ({ data }) => {
        if (data?.alias_link && action === latestAction.current) onSuggest(data.alias_link);
      },
    });
  };
  return { suggest, keepAlias };
};
