import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  Component,
  createContext,
  use,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { escapeProps } from '@/platform/input/backButton';
import { pageProps } from '@/platform/input/doubleTap';
import { coveredProps, saveFocus, takeFocus } from '@/platform/input/focus';
import { capturePage } from '@/services/navigation/capturePage';
import { useEntrance } from '../motion';
import { SecondTapGuard, TapGuard } from '../TapGuard';

type Layers = ReadonlyMap<string, ReactNode>;
const HostContext = createContext<((change: (layers: Layers) => Layers) => void) | undefined>(undefined);

/** Whether a layer lies over this part of the app. */
export const CoveredContext = createContext(false);

/** Renders the open layers over its children, the newest on top. Only the top one is interactive. */
export const LayerHost = ({ children }: { children: ReactNode }) => {
  const [layers, setLayers] = useState<Layers>(() => new Map());
  const names = [...layers.keys()];
  return (
    <HostContext value={setLayers}>
      {/* If this view could be flattened, each new layer would re-parent the native screen stack in it. */}
      <View collapsable={false} style={styles.host} {...pageProps} {...coveredProps(layers.size > 0)}>
        <CoveredContext value={layers.size > 0}>{children}</CoveredContext>
      </View>
      {names.map((name, index) => (
        <View
          key={name}
          collapsable={false}
          style={StyleSheet.absoluteFill}
          {...pageProps}
          {...coveredProps(index < names.length - 1)}
        >
          <CoveredContext value={index < names.length - 1}>{layers.get(name)}</CoveredContext>
        </View>
      ))}
      {/* The second tap of a double tap that closes a notice could press the order button under it. */}
      <SecondTapGuard key={names.join()} />
    </HostContext>
  );
};

/**
 * A portal: renders its children above the whole app and fades them in. The host renders them, so the only
 * context they keep is the page's navigation. With `isLowest` it opens under the layers that are open.
 */
export const Layer = ({ children, isLowest = false }: { children: ReactNode; isLowest?: boolean }) => {
  const setLayers = use(HostContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const name = useId();
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (failure) throw failure.error;

  useLayoutEffect(() => saveFocus(capturePage()), []);
  // Before the host mounts the content, so that a field in it can still take the focus.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <ErrorForwarder onFailure={setFailure}>
            <Surface>{children}</Surface>
          </ErrorForwarder>
        </NavigationRouteContext>
      </NavigationContext>
    );
    setLayers?.((layers) =>
      new Map<string, ReactNode>(isLowest ? [[name, content], ...layers] : layers).set(name, content),
    );
  }, [setLayers, name, navigation, route, children, isLowest]);
  useLayoutEffect(
    () => () => setLayers?.((layers) => new Map([...layers].filter(([other]) => other !== name))),
    [setLayers, name],
  );

  return setLayers ? null : <Surface>{children}</Surface>;
};

/** Passes an error in the host's tree back to the layer, so that its owner's error boundary catches it. */
class ErrorForwarder extends Component<{
  onFailure: (failure: { error: unknown }) => void;
  children: ReactNode;
}> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    this.props.onFailure({ error });
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}

const Surface = ({ children }: { children: ReactNode }) => {
  const opacity = useEntrance();
  const surface = useRef<View>(null);
  useEffect(() => takeFocus(surface.current), []);
  return (
    <Animated.View
      ref={surface}
      tabIndex={-1}
      accessibilityViewIsModal
      importantForAccessibility="yes"
      {...escapeProps}
      style={[StyleSheet.absoluteFill, { opacity }]}
    >
      {children}
      <TapGuard />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ host: { flex: 1 } });
