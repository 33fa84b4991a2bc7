import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { getListIndicatorDrawing } from '@/services/api/markets';
import { useLoad } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { theme } from '@/ui/theme';
import type { ChartSession } from '../chartSession';
import {
  chartTypeSelector,
  preferenceOf,
  timeFrameSelector,
  writeOverhaulSettings,
} from '../saved/preferences';
import { CataloguePicker, ChoicesChartProperties } from './ChoicesChartProperties';
import { CHART_TYPES, type MenuKey, shapeChoices, TIME_FRAMES } from './menus';

interface ToolMenusProps {
  session: ChartSession;
  menu?: MenuKey;
  onClose: () => void;
}

const CATALOGUES = {
  indicators: { title: 'Indikator', favorites: 'favoriteIndicator', event: 'indicator_tools' },
  drawing: { title: 'Drawing', favorites: 'favoriteDrawing', event: 'drawing_tools' },
} as const;

/** The open menu of the chart's tools. Every choice closes it. */
export const ToolMenus = ({ session, menu, onClose }: ToolMenusProps) => {
  const timeFrame = useAppSelector(timeFrameSelector);
  const chartType = useAppSelector(chartTypeSelector);
  const favorites = useAppSelector((state) =>
    preferenceOf(state, menu === 'drawing' ? 'favoriteDrawing' : 'favoriteIndicator'),
  );
  const indicators = useLoad(getListIndicatorDrawing, { type: 'indikator' });
  const drawingTools = useLoad(getListIndicatorDrawing, { type: 'drawing' });
  const groups = indicators.data;
  useEffect(
    () => session.setIndicatorCatalogue(groups?.flatMap(({ item }) => item ?? []) ?? []),
    [session, groups],
  );

  const choosing = <Value,>(apply: (value: Value) => void) => ({
    onClose,
    onChoose: ({ value }: { value: Value }) => {
      apply(value);
      onClose();
    },
  });

  switch (menu) {
    case undefined:
      return null;
    case 'changeInterval':
      return (
        <ChoicesChartProperties
          title="Jangka Waktu"
          items={TIME_FRAMES}
          value={timeFrame}
          {...choosing(session.onTimeframeChange)}
        />
      );
    case 'bartype':
      return (
        <ChoicesChartProperties
          title="Chart Type"
          items={CHART_TYPES}
          value={chartType}
          {...choosing(session.onBarChange)}
        />
      );
    case 'delete':
      return (
        <ChoicesChartProperties
          title="Hapus"
          items={shapeChoices('Hapus')}
          {...choosing(session.onRemoveShapes)}
        />
      );
    case 'hide':
      return (
        <ChoicesChartProperties
          title="Sembunyikan"
          items={shapeChoices('Sembunyikan')}
          {...choosing(session.onHideShapes)}
        />
      );
    default: {
      const { title, favorites: list, event } = CATALOGUES[menu];
      const { data, state, reload } = menu === 'drawing' ? drawingTools : indicators;
      return (
        <CataloguePicker
          title={title}
          groups={data ?? []}
          favorites={favorites}
          onFavoritesChange={(changed) => writeOverhaulSettings(list, changed)}
          notice={
            state === 'failed' ? (
              <NotLoaded onRetry={reload} />
            ) : (
              !data &&
              state === 'loading' && (
                <ActivityIndicator aria-label="Memuat" color={theme.mainColor} style={styles.spinner} />
              )
            )
          }
          {...choosing((payload: string | number) => session.post({ event, payload }))}
        />
      );
    }
  }
};

const styles = StyleSheet.create({ spinner: { margin: 24 } });
