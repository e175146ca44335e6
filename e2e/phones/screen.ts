/** A view as the phone holds it. */
export interface ScreenNode {
  tag: number;
  type: string;
  props: Record<string, unknown>;
  /** React's own record of the view. It has two, and takes them in turns. */
  handle: {
    alternate?: object;
    memoizedProps?: {jestAnimatedProps?: {value: ScreenNode['props']}};
  };
  children: ScreenNode[];
}

const withAllIn = (nodes: ScreenNode[]): ScreenNode[] =>
  nodes.flatMap(node => [node, ...withAllIn(node.children)]);

type EventHandler = (handle: object, type: string, event: object) => void;

export const phoneSize = {width: 360, height: 780};
const frame = {x: 0, y: 0, ...phoneSize};
const insets = {top: 32, bottom: 48, left: 0, right: 0};

/** Where React Native draws, and from where it hears of touches. */
export class Screen {
  drawn: ScreenNode[] = [];
  /** Whether the picture that the app starts with still lies above all that. */
  isCovered = false;
  /** What the phone itself has said last, and its buttons. */
  said: ScreenNode[] = [];
  private handleEvent: EventHandler = () => {};
  private readonly measured = new WeakSet<object>();

  /** What lies on top, where that is a dialog or drawer of its own above the pages. */
  get modal(): ScreenNode | undefined {
    return withAllIn(this.drawn).findLast(({type}) => type === 'RCTModalHostView');
  }

  send({handle, tag}: ScreenNode, type: string, event: object = {}) {
    this.handleEvent(handle, type, {...event, target: tag});
  }

  press(node: ScreenNode) {
    if (!this.said.includes(node)) return this.send(node, 'topClick');
    this.said = [];
    (node.props.onClick as () => void)();
  }

  /** Above the app, with buttons by their names. */
  say = (text: string, answers: Partial<Record<string, () => void>> = {}) => {
    this.said = [text, ...Object.keys(answers)].map(name => ({
      ...{tag: 0, type: 'Words', handle: {}, children: []},
      props: {accessibilityLabel: name, onClick: answers[name]},
    }));
  };

  /** Phones tell each view its size once it is drawn; lists and pages wait for it. */
  private measure = (node: ScreenNode) => {
    const {handle, type, props, children} = node;
    // An iPhone's stays until it is gone for the eye, too.
    if (type === 'RCTModalHostView' && props.visible === false) this.send(node, 'topDismiss');
    if (handle && !this.measured.has(handle)) {
      this.measured.add(handle);
      if (handle.alternate) this.measured.add(handle.alternate);
      const height = type === 'RCTScrollView' ? 600 : 200;
      if (type === 'RNCSafeAreaProvider') this.send(node, 'topInsetsChange', {frame, insets});
      if (props.onLayout) this.send(node, 'topLayout', {layout: {...frame, height}});
    }
    children.forEach(this.measure);
  };

  /** `nativeFabricUIManager`, by which React Native reaches the phone's views. */
  readonly manager = {
    createNode: (
      tag: number,
      type: string,
      _root: number,
      props: object | null,
      handle: object,
    ) => ({
      ...{tag, type, props: props ?? {}, handle, children: []},
      // By this the animations' library knows a view of the phone.
      REANIMATED_MAGIC_KEY: true,
    }),
    cloneNodeWithNewProps: (node: ScreenNode, props: object) => ({
      ...node,
      props: {...node.props, ...props},
    }),
    // Their children are appended afterwards.
    cloneNodeWithNewChildren: (node: ScreenNode) => ({...node, children: []}),
    cloneNodeWithNewChildrenAndProps: (node: ScreenNode, props: object) => ({
      ...node,
      children: [],
      props: {...node.props, ...props},
    }),
    createChildSet: () => [],
    appendChild: (node: ScreenNode, child: ScreenNode) => void node.children.push(child),
    appendChildToSet: (set: ScreenNode[], child: ScreenNode) => void set.push(child),
    completeRoot: (_root: number, set: ScreenNode[]) => {
      this.drawn = set;
      setTimeout(() => this.drawn.forEach(this.measure));
    },
    registerEventHandler: (handler: EventHandler) => void (this.handleEvent = handler),
    measure: (_node: ScreenNode, tell: (...place: number[]) => void) => tell(0, 0, 10, 10, 0, 0),
    measureInWindow: (_node: ScreenNode, tell: (...place: number[]) => void) => tell(0, 0, 10, 10),
  };
}
