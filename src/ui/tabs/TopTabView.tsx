import { Suspense, useState, type ReactNode } from 'react';
import { Pager } from '@/platform/views/Pager';
import { BaseLoader } from '../states/BaseLoader';
import { Scene } from './Scene';
import { TopTabBar, type TabLook } from './TopTabBar';

interface TabRoute {
  key: string;
  title: string;
}

interface TopTabViewProps<Route extends TabRoute> extends TabLook {
  /** The tabs of the first drawing stay. */
  availableRoutes: Route[];
  renderScene: (scene: { route: Route }) => ReactNode;
  /** Told of a tab that the user chooses, before it shows. */
  indexChangeCallback?: (index: number) => void;
  /** The tab of the first drawing. */
  initialIndex?: number;
  /** Shows another tab whenever it changes. */
  controlIndex?: number;
  disableSwipe?: boolean;
}

/**
 * Tabs over what they show. A scene is drawn when its tab is first shown, and stays; it counts as being in
 * front only while its tab is chosen.
 */
export const TopTabView = <Route extends TabRoute>({
  availableRoutes,
  renderScene,
  indexChangeCallback,
  initialIndex = 0,
  controlIndex = 0,
  disableSwipe = false,
  ...bar
}: TopTabViewProps<Route>) => {
  const [routes] = useState(availableRoutes);
  const [index, setIndex] = useState(initialIndex);
  const [visited, setVisited] = useState([index]);
  const [control, setControl] = useState(controlIndex);
  if (control !== controlIndex) {
    setControl(controlIndex);
    setIndex(controlIndex);
  }
  if (!visited.includes(index)) setVisited([...visited, index]);

  const choose = (next: number) => {
    if (next === index) return;
    indexChangeCallback?.(next);
    setIndex(next);
  };
  const scenes = routes.map((route, position) => (
    <Scene key={route.key} isShown={position === index}>
      <Suspense fallback={<BaseLoader />}>{visited.includes(position) && renderScene({ route })}</Suspense>
    </Scene>
  ));
  return (
    <>
      <TopTabBar {...bar} titles={routes.map(({ title }) => title)} index={index} onChoose={choose} />
      <Pager index={index} onSwipe={choose} swipeEnabled={!disableSwipe} pages={scenes} />
    </>
  );
};
