import { Suspense, useState, type ReactNode } from 'react';
import { Pager } from '@/platform/views/Pager';
import { BaseLoader } from '../states/BaseLoader';
import { Scene } from './Scene';
import { TopTabBar, type TabBarOptions } from './TopTabBar';

interface TabRoute {
  key: string;
  title: string;
}

interface TopTabViewProps<Route extends TabRoute> extends TabBarOptions {
  /** Read on the first render only. */
  availableRoutes: Route[];
  renderScene: (scene: { route: Route }) => ReactNode;
  /** Called when the user selects a tab, before it shows. */
  indexChangeCallback?: (index: number) => void;
  initialIndex?: number;
  /** Shows another tab whenever it changes. */
  controlIndex?: number;
  disableSwipe?: boolean;
}

/**
 * A tab bar above its scenes. A scene mounts when first shown and stays mounted; it counts as being in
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
