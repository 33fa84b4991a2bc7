import type { Frame } from './layout';
import type { Runtime } from './runtime';
import { createTextFields } from './textFields';
import { flatten, type View } from './views';

type Measured = (...values: number[]) => void;

/** What a native view reports by itself once it is mounted. */
const MOUNT_EVENTS: Record<string, (view: View) => [string, object]> = {
  RNCWebView: ({ props }) => ['topLoadingFinish', { url: (props.newSource as { uri?: string })?.uri }],
  ViewManagerAdapter_ExpoCamera: () => ['topCameraReady', {}],
  ViewManagerAdapter_ExpoImage: () => ['topLoad', { source: { width: 300, height: 200 } }],
};

/** The native half of React Native's renderer: holds the committed tree, lays it out and sends its events. */
export const createFabric = (runtime: Runtime, layOut: (views: View[]) => Map<number, Frame>) => {
  let root: View[] = [];
  let commits = 0;
  let frames: Map<number, Frame> | undefined;
  let dispatch: (handle: unknown, type: string, event: object) => void;
  let readerFocus: View | undefined;
  const reported = new Map<number, string>();
  const pagerPages = new Map<number, number>();
  const scrollOffsets = new Map<number, number>();

  const frameOf = ({ tag }: View) =>
    (frames ??= layOut(root)).get(tag) ?? { x: 0, y: 0, left: 0, top: 0, width: 0, height: 0 };
  const fire = (view: View, type: string, event: object) =>
    dispatch(view.handle, type, { target: view.tag, ...event });

  const textFields = createTextFields(fire);

  const reportLayout = () => {
    const views = flatten(root).map((view) => ({ view, frame: frameOf(view) }));
    for (const { view, frame } of views) {
      const layout = { x: frame.left, y: frame.top, width: frame.width, height: frame.height };
      const before = reported.get(view.tag);
      const now = view.props.onLayout ? JSON.stringify(layout) : '';
      reported.set(view.tag, now);
      if (now && now !== before) fire(view, 'topLayout', { layout });
      const mountEvent = before === undefined && MOUNT_EVENTS[view.type]?.(view);
      if (mountEvent) fire(view, ...mountEvent);
    }
  };

  const measuring = {
    measure: (view: View, done: Measured) => {
      const { left, top, width, height, x, y } = frameOf(view);
      done(left, top, width, height, x, y);
    },
    measureInWindow: (view: View, done: Measured) => done(...measuring.getBoundingClientRect(view)),
    measureLayout: (view: View, ancestor: View, _fail: unknown, done: Measured) => {
      const { x, y, width, height } = frameOf(view);
      done(x - frameOf(ancestor).x, y - frameOf(ancestor).y, width, height);
    },
    getBoundingClientRect: (view: View) => {
      const { x, y, width, height } = frameOf(view);
      return [x, y, width, height];
    },
  };

  const clone = (view: View, children: View[], props?: object) => ({
    ...view,
    children,
    props: { ...view.props, ...props },
  });
  let layoutTimer: unknown;

  const uiManager = {
    ...measuring,
    createNode: (
      tag: number,
      type: string,
      _root: number,
      props: View['props'] | null,
      handle: unknown,
    ): View => ({ tag, type, props: props ?? {}, handle, children: [] }),
    cloneNodeWithNewChildren: (view: View) => clone(view, []),
    cloneNodeWithNewProps: (view: View, props: object) => clone(view, [...view.children], props),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => clone(view, [], props),
    appendChild: (parent: View, child: View) => {
      if (child.type === 'RCTRawText' && !parent.type.includes('Text'))
        runtime.errors.push(`Text outside <Text>: "${child.props.text}"`);
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (views: View[], view: View) => views.push(view),
    completeRoot: (_root: number, views: View[]) => {
      root = views;
      commits++;
      frames = undefined;
      runtime.clearTimer(layoutTimer);
      layoutTimer = runtime.later(reportLayout);
    },
    dispatchCommand: (view: View, name: string, args: number[]) => {
      const [page, y = 0] = args;
      if (name === 'setTextAndSelection')
        textFields.setTextAndSelection(view, args as Parameters<typeof textFields.setTextAndSelection>[1]);
      if (name === 'scrollTo') scrollOffsets.set(view.tag, y);
      if (!name.startsWith('setPage')) return;
      pagerPages.set(view.tag, page ?? 0);
      runtime.later(() => fire(view, 'topPageSelected', { position: page }));
    },
    // Screen readers skip views that only serve the layout.
    sendAccessibilityEvent: (view: View) => {
      const { accessible, accessibilityLabel, importantForAccessibility } = view.props;
      if (accessible || accessibilityLabel || importantForAccessibility === 'yes') readerFocus = view;
    },
    registerEventHandler: (handler: typeof dispatch) => (dispatch = handler),
    findShadowNodeByTag_DEPRECATED: (tag: number) => flatten(root).find((view) => view.tag === tag),
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };

  /** A stack shows its last screen, tabs their active one, and a pager its current page. */
  const shownChildren = ({ tag, type, props, children }: View) => {
    if (type === 'RNSScreenStack') return children.slice(-1);
    if (type === 'RNCViewPager')
      return children.filter((_, page) => page === (pagerPages.get(tag) ?? props.initialPage ?? 0));
    return children.filter((child) => child.props.display !== 'none' && child.props.activityState !== 0);
  };
  const takesTouches = ({ props }: View) =>
    props.pointerEvents !== 'none' &&
    props.importantForAccessibility !== 'no-hide-descendants' &&
    !props.accessibilityState?.disabled;

  /** The top and bottom of a view's visible part, after any scrolling that the app has done by itself. */
  const visibleSpan = (view: View) => {
    const { y, height } = frameOf(view);
    let [top, bottom] = [y, y + height];
    const around = flatten(root).filter(
      ({ type, children }) =>
        type === 'RCTScrollView' && flatten(children).some(({ tag }) => tag === view.tag),
    );
    for (const scroller of around.reverse()) {
      const viewport = frameOf(scroller);
      const end = Math.max(0, frameOf(scroller.children[0]!).height - viewport.height);
      const offset = Math.min(scrollOffsets.get(scroller.tag) ?? 0, end);
      top = Math.max(top - offset, viewport.y);
      bottom = Math.min(bottom - offset, viewport.y + viewport.height);
    }
    return { top, bottom };
  };

  return {
    uiManager,
    dom: { ...measuring, linkRootNode: () => ({}), isConnected: () => true, getChildNodes: () => [] },
    frameOf,
    visibleSpan,
    commits: () => commits,
    readerFocus: () => readerFocus,
    fire,
    textFields,
    shown: () => flatten(root, shownChildren),
    touchable: () => flatten(root, (view) => shownChildren(view).filter(takesTouches)),
  };
};
