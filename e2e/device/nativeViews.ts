/** A view as the script's renderer hands it over. */
export interface NativeView {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: NativeView[];
  /** Whom an event of this view goes to. */
  instance: unknown;
}

type EventHandler = (instance: unknown, type: string, payload: object) => void;

const SCREEN = { x: 0, y: 0, width: 390, height: 844 };
const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };
const FRAME = [SCREEN.x, SCREEN.y, SCREEN.width, SCREEN.height] as const;

export const textOf = (view: NativeView): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

/** The phone's view system: it keeps the tree, and tells each new view a size. It lays nothing out. */
export const createViewSystem = () => {
  let roots: NativeView[] = [];
  let handle: EventHandler = () => {};
  const known = new Set<number>();

  const fire = ({ instance }: NativeView, type: string, payload: object = {}) =>
    handle(instance, type, payload);

  const tellSizes = (view: NativeView) => {
    if (!known.has(view.tag)) {
      known.add(view.tag);
      const target = view.tag;
      if (view.props.onLayout)
        setTimeout(() => fire(view, 'topLayout', { layout: SCREEN, target }));
      if (view.name === 'RNCSafeAreaProvider') {
        setTimeout(() => fire(view, 'topInsetsChange', { insets: INSETS, frame: SCREEN }));
      }
      // Both in one turn: the script can't draw in between.
      if (view.name === 'RNMapsMapView') {
        const region = view.props.region ?? view.props.initialRegion;
        setTimeout(() => {
          fire(view, 'topMapReady');
          fire(view, 'topRegionChangeComplete', { region });
        });
      }
    }
    view.children.forEach(tellSizes);
  };

  const copy = (view: NativeView, props?: object | null, children = [...view.children]) => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  });

  const manager = {
    createNode: (tag: number, name: string, _: number, props: object, instance: unknown) =>
      ({ tag, name, props: { ...props }, children: [], instance }) satisfies NativeView,
    cloneNode: (view: NativeView) => copy(view),
    cloneNodeWithNewChildren: (view: NativeView, children: NativeView[] = []) =>
      copy(view, null, children),
    cloneNodeWithNewProps: (view: NativeView, props: object) => copy(view, props),
    cloneNodeWithNewChildrenAndProps: (
      view: NativeView,
      ...news: [NativeView[], object] | [object]
    ) => (Array.isArray(news[0]) ? copy(view, news[1], news[0]) : copy(view, news[0], [])),
    createChildSet: () => [],
    appendChild: (parent: NativeView, child: NativeView) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
    completeRoot: (_: number, views: NativeView[]) => {
      roots = views;
      roots.forEach(tellSizes);
    },
    registerEventHandler: (handler: EventHandler) => {
      handle = handler;
    },
    measure: (_: NativeView, done: (...frame: number[]) => void) => done(...FRAME, 0, 0),
    measureInWindow: (_: NativeView, done: (...frame: number[]) => void) => done(...FRAME),
    measureLayout: (_: NativeView, __: NativeView, ___: unknown, done: (...f: number[]) => void) =>
      done(...FRAME),
    getBoundingClientRect: () => FRAME,
    compareDocumentPosition: () => 0,
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint: () => {},
    configureNextLayoutAnimation: () => {},
    sendAccessibilityEvent: () => {},
    setNativeProps: () => {},
    dispatchCommand: () => {},
    setIsJSResponder: () => {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** The shown views that pass the test, each with those around it, the innermost last. */
  const find = (test: (view: NativeView) => boolean) => {
    const found: NativeView[][] = [];
    const visit = (view: NativeView, around: NativeView[]) => {
      if (view.props.display === 'none') return;
      const path = [...around, view];
      if (test(view)) found.push(path);
      view.children.forEach(child => visit(child, path));
    };
    roots.forEach(view => visit(view, []));
    return found;
  };

  /** What a script that holds a view asks for and sets. A changed view is another record with the same tag. */
  const current = ({ tag }: NativeView) => find(view => view.tag === tag).at(0) ?? [];
  const dom = {
    getParentNode: (view: NativeView) => current(view).at(-2)?.instance ?? null,
    getChildNodes: (view: NativeView) =>
      current(view)
        .at(-1)
        ?.children.map(({ instance }) => instance) ?? [],
    setNativeProps: (view: NativeView, props: object) =>
      void Object.assign(current(view).at(-1)?.props ?? {}, props),
  };

  return { manager, dom, fire, find };
};
