import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  use,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { coveredProps, lendFocus, takeFocus } from '@/platform/focus';
import { useEntrance } from '../motion';

type Layers = ReadonlyMap<string, ReactNode>;
const HostContext = createContext<((change: (layers: Layers) => Layers) => void) | undefined>(undefined);

/** Draws the open layers over its children, the newest on top. Only the top one can be reached. */
export const LayerHost = ({ children }: { children: ReactNode }) => {
  const [layers, setLayers] = useState<Layers>(() => new Map());
  const names = [...layers.keys()];
  return (
    <HostContext value={setLayers}>
      <View style={styles.host} {...coveredProps(layers.size > 0)}>
        {children}
      </View>
      {names.map((name, index) => (
        <View key={name} style={StyleSheet.absoluteFill} {...coveredProps(index < names.length - 1)}>
          {layers.get(name)}
        </View>
      ))}
    </HostContext>
  );
};

/**
 * Lifts its children over the whole app, wherever it stands, and fades them in. They are drawn by the host, so
 * of the contexts around them only the page's navigation reaches them.
 */
export const Layer = ({ children }: { children: ReactNode }) => {
  const setLayers = use(HostContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const name = useId();

  useLayoutEffect(() => lendFocus(), []);
  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <Surface>{children}</Surface>
        </NavigationRouteContext>
      </NavigationContext>
    );
    setLayers?.((layers) => new Map(layers).set(name, content));
  }, [setLayers, name, navigation, route, children]);
  useLayoutEffect(
    () => () => setLayers?.((layers) => new Map([...layers].filter(([other]) => other !== name))),
    [setLayers, name],
  );

  return setLayers ? null : <Surface>{children}</Surface>;
};

const Surface = ({ children }: { children: ReactNode }) => {
  const opacity = useEntrance();
  const surface = useRef<View>(null);
  useEffect(() => takeFocus(surface.current), []);
  return (
    <Animated.View
      ref={surface}
      tabIndex={-1}
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, { opacity }]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ host: { flex: 1 } });
