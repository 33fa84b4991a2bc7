import { useEffect, useEffectEvent } from 'react';
import type { ApiReply } from '@/model/api';
import type { GatewayPayload } from '@/services/gateway';
import { usePage, whileInFront } from '@/services/hooks/front';
import { poll } from './poll';

/** Repeats a gateway call every second while the page is in front. With null nothing is sent. */
export const useTicker = <Reply extends object = ApiReply>(
  payload: GatewayPayload | null,
  onResult: (reply: Reply) => void,
) => {
  const page = usePage();
  const deliver = useEffectEvent(onResult);
  const fields = payload && JSON.stringify(payload);

  useEffect(() => {
    if (!fields) return;
    return whileInFront(page, () => poll<Reply>(JSON.parse(fields), (reply) => deliver(reply)));
  }, [page, fields]);
};
