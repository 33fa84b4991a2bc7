import { useEffect, useRef, useState } from 'react';
import { REQUEST_CHART, type ChartEvent } from '@/model/chartMessages';
import { useOnFocus } from '@/services/hooks';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { useAppSelector } from '@/store';
import { productFinder } from '@/store/productFinder';
import { activeAccountSelector } from '@/store/selectors';
import { ChartFrame, type ChartFrameHandle, useChartFailure } from '@/ui/ChartFrame';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createSavedDrawings, NO_DRAWINGS, type SavedDrawings } from '../saved/drawings';

interface ChartSource {
  query: string;
  token: string;
  drawings: SavedDrawings;
}

const openChart = async (symbol: string): Promise<ChartSource | undefined> => {
  const drawings = createSavedDrawings(symbol);
  await drawings.getChartData();
  const token = (await getAccessTokenObj())?.access_token;
  if (!token) return undefined;
  const [id, label] = [symbol, productFinder(symbol)?.label ?? ''].map(encodeURIComponent);
  const query = `symbol=${id}&res=30&showheader=1&showtoolbar=1&t=${Date.now()}&label=${label}&is_debug=0`;
  return { query, token, drawings };
};

/** Undefined until the saved drawings and the token have been read. */
export const useChartSource = (symbol: string) => {
  const [source, setSource] = useState<ChartSource>();
  useEffect(() => {
    let isCurrent = true;
    if (symbol) void openChart(symbol).then((opened) => isCurrent && setSource(opened));
    return () => {
      isCurrent = false;
    };
  }, [symbol]);
  return source;
};

/** The chart page with the user's drawings, which are saved after every change. */
export const SavedChart = ({ query, token, drawings }: ChartSource) => {
  const frame = useRef<ChartFrameHandle>(null);
  const server = useAppSelector((state) => activeAccountSelector(state).server);
  const { hasFailed, onFailure, onRetry } = useChartFailure(drawings.getChartData);

  const restore = () => {
    // A chart on the page underneath may have reported a last change since the drawings were read.
    drawings.catchUp();
    const payload = drawings.text();
    if (payload !== NO_DRAWINGS) frame.current?.post({ event: 'load_chart', payload });
  };
  useOnFocus(() => {
    if (drawings.catchUp()) frame.current?.post({ event: 'load_chart', payload: drawings.text() });
  });
  const hear = (message: ChartEvent) => {
    if (message.event === 'undo_redo_state_changed') frame.current?.post(REQUEST_CHART);
    if (message.event !== 'chart_retrieved') return;
    drawings.change(message.payload, Number(message.timestamp) || undefined);
    void drawings.sendDrawingData();
  };

  if (hasFailed) return <LoadFailed onRetry={onRetry} />;
  return (
    <ChartFrame
      ref={frame}
      query={query}
      token={token}
      metaserver={server}
      onEvent={hear}
      onLoad={restore}
      onFailure={onFailure}
    />
  );
};
