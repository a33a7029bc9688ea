// React Native's native drawing layer: it keeps the tree that the renderer hands over, lays it out
// with React Native's own layout engine, and tells the app where things are. Nothing is painted.
import Yoga, {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import { height, width } from './device.mjs';

const isNumber = (value) => Number.isFinite(value);
/**
 * A number or a percentage such as '-12.5%' passes; '10', '10px', NaN and Infinity do not.
 */
const isLength = (value) => isNumber(value) || /^-?[\d.]+%$/.test(value);
const isLengthOrAuto = (value) => value === 'auto' || isLength(value);

/** Which values a style may have, and how it reaches the layout engine. */
const styles = {};
/**
 * The loops below fill the table with this, and toYoga calls `set` when `accepts` has agreed to
 * the value.
 */
const add = (name, accepts, set) => {
  styles[name] = { accepts, set };
};
const setterOf = (name) => `set${name[0].toUpperCase()}${name.slice(1)}`;

// The third entry is needed where the rule of setterOf would lead astray: for 'position' it gives
// setPosition, which sets the distance from an edge and not the type.
for (const [name, options, setter = setterOf(name)] of [
  ['alignContent', Align],
  ['alignItems', Align],
  ['alignSelf', Align],
  ['display', Display],
  ['flexDirection', FlexDirection],
  ['flexWrap', Wrap],
  ['justifyContent', Justify],
  ['overflow', Overflow],
  ['position', PositionType, 'setPositionType'],
]) {
  // The names lose their capitals and the values of a style lose their hyphens, so that both meet:
  // FlexStart and 'flex-start' become 'flexstart'.
  const known = new Map(
    Object.entries(options).map(([option, value]) => [option.toLowerCase(), value]),
  );
  const read = (value) => known.get(String(value).replaceAll('-', ''));
  // The comparison is with undefined because an option may have the number 0, which is a good
  // value too.
  add(
    name,
    (value) => read(value) !== undefined,
    (yoga, value) => yoga[setter](read(value)),
  );
}
for (const [accepts, ...names] of [
  [isNumber, 'flex', 'flexGrow', 'flexShrink', 'aspectRatio'],
  [isNumber, 'fontSize', 'letterSpacing', 'lineHeight', 'opacity'],
  [isLengthOrAuto, 'width', 'height', 'flexBasis'],
  [isLength, 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
]) {
  // Some of these, such as opacity, have no setter in the layout engine. `?.` passes over them, so
  // their values are checked but do not change the layout.
  for (const name of names) add(name, accepts, (yoga, value) => yoga[setterOf(name)]?.(value));
}
const sides = ['Left', 'Right', 'Top', 'Bottom', 'Start', 'End'];
for (const side of sides)
  add(side.toLowerCase(), isLength, (yoga, value) => yoga.setPosition(Edge[side], value));
// The empty side stands for all edges and gives the short names: margin, padding and borderWidth.
for (const side of [...sides, 'Horizontal', 'Vertical', '']) {
  const edge = Edge[side || 'All'];
  add(`margin${side}`, isLengthOrAuto, (yoga, value) => yoga.setMargin(edge, value));
  add(`padding${side}`, isLength, (yoga, value) => yoga.setPadding(edge, value));
  add(`border${side}Width`, isNumber, (yoga, value) => yoga.setBorder(edge, value));
}
for (const [name, gutter] of Object.entries({ gap: 'All', rowGap: 'Row', columnGap: 'Column' }))
  add(name, isLength, (yoga, value) => yoga.setGap(Gutter[gutter], value));

/**
 * RCTRawText does not match. It is the leaf that holds the letters, while the matching views hold
 * such leaves or further texts.
 */
export const isText = ({ name }) => /^RCT(Virtual|Selectable)?Text$/.test(name);
export const isField = ({ name }) => /TextInput$/.test(name);
const isLetters = ({ name }) => name === 'RCTRawText';
export const textOf = (node) =>
  isLetters(node) ? (node.props.text ?? '') : node.children.map(textOf).join('');

const isolated = /[\u2066-\u2068][^\u2069]*\u2069/g;
const letter = /[\p{L}\u200e\u200f]/u;
const oneNumber = /^[$€]?\d+([-+.,:/]?\d+)*%?$/;

/**
 * A text without letters runs the way of the layout on a phone, and from left to right in a browser.
 * That shows where its numbers and signs change places.
 */
function isTurnedOver(text) {
  // An isolated stretch counts as a single 0. '3 / 5' has digits, no letter and is more than one
  // number, so it gives true; '12:30' is one number and gives false.
  const runs = text.replace(isolated, '0').trim();
  return /\d/.test(runs) && !letter.test(runs) && !oneNumber.test(runs);
}

/**
 * The width of a letter as a share of the font size: at size 14 it comes to 7.7.
 */
const averageLetter = 0.55;
/**
 * Without a size of its own a text takes that of its first child, and so on downwards, until 14 is
 * left at the leaf.
 */
const fontSizeOf = ({ props, children }) =>
  props.fontSize ?? (children[0] ? fontSizeOf(children[0]) : 14);

/** The lines into which a text breaks, as far as the number of its letters tells. */
function linesOf(node, widest) {
  // At a width of 300 and size 14 this is 300 / 7.7, about 38.96, so 38 letters fit. An infinite
  // width leaves just the breaks that the text itself has.
  const most = widest / (fontSizeOf(node) * averageLetter);
  const lines = textOf(node)
    .split('\n')
    .flatMap((paragraph) => {
      // Starting with an empty line lets an empty paragraph count as one line of height.
      const broken = [''];
      // The split keeps each space at the end of its word, so that the joined lines give back the
      // whole text. The next line ignores that space when it measures, so it forces no break.
      for (const word of paragraph.split(/(?<=\s)/)) {
        // A word that is too long for a whole line does not leave an empty line before it, as a
        // break needs something on the current line.
        if (broken.at(-1) && (broken.at(-1) + word.trimEnd()).length > most) broken.push('');
        broken.push(broken.pop() + word);
      }
      return broken;
    });
  return node.props.numberOfLines > 0 ? lines.slice(0, node.props.numberOfLines) : lines;
}

const lineHeightOf = (node) => node.props.lineHeight ?? fontSizeOf(node) * 1.366;

/**
 * The renderer builds nodes through `manager` and hands them to completeRoot. There draw turns
 * them into layout nodes, has them calculated, and place writes the results into each `view`.
 * Nodes are replaced at a change, while the view stays, so what must last, such as scroll offset
 * and layout, belongs on the view.
 */
export function createDrawing({ engine, isRtl, report }) {
  let dispatch;
  /** The view in which all others lie. */
  let window;

  /** One version of a view; `view` is what stays of it while its versions come and go. */
  const make = (view, name, props, children = []) => ({
    // By this mark the animations know an object of the native side, which they pass on as it is.
    REANIMATED_MAGIC_KEY: true,
    view,
    name,
    props,
    children,
  });

  // The new version shares the view with the old one. News go over the old props, and a prop set
  // to null stays as null, which toYoga takes as not set.
  const clone = ({ view, name, props }, news, children) =>
    make(view, name, { ...props, ...news }, children);

  /** Measures what has no children of its own to tell its size. */
  function measure(node) {
    if (isField(node)) return (wide) => ({ width: wide, height: lineHeightOf(node) });
    return (wide, mode) => {
      // Without a limit the layout engine gives no usable width, so infinity stands in and the
      // text breaks at its own line ends.
      const lines = linesOf(node, mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : wide);
      const longest = Math.max(...lines.map((line) => line.length));
      // A longest line of 11 letters at size 14 gives 11 * 14 * 0.55 = 84.7, rounded up to 85.
      const own = Math.ceil(longest * fontSizeOf(node) * averageLetter);
      // `wide || own` matters when the width is NaN or 0: Math.min would give that back, whereas
      // the text is to keep its own width.
      return {
        width: mode === MeasureMode.Exactly ? wide : Math.min(own, wide || own),
        height: lines.length * lineHeightOf(node),
      };
    };
  }

  function toYoga(node) {
    const yoga = Yoga.Node.createWithConfig(config);
    for (const [name, value] of Object.entries(node.props)) {
      // Names that the table lacks are passed over in silence, as props hold much that is no
      // style. A known name with a bad value is reported, except on RNSVG views.
      const style = value == null ? undefined : styles[name];
      if (style?.accepts(value)) style.set(yoga, value);
      else if (style && !node.name.startsWith('RNSVG'))
        report(`A phone knows no style "${name}: ${value}"`, { node });
    }
    // This comes after the styles, so it wins over an overflow that the props set.
    if (/ScrollView$/.test(node.name)) yoga.setOverflow(Overflow.Scroll);
    // Set after the styles as well: a modal leaves the flow of its parent and takes the size of
    // the window, whatever its props say.
    if (/ModalHostView$/.test(node.name)) {
      yoga.setPositionType(PositionType.Absolute);
      yoga.setWidth(width);
      yoga.setHeight(height);
    }
    node.yoga = yoga;
    if (isRtl && isText(node) && isTurnedOver(textOf(node)))
      report(`"${textOf(node)}" runs from right to left, other than in a browser`, { node });
    // The layout engine allows no children on a node with a measure function. So the tree ends
    // here for texts and fields, and textOf gathers the letters of nested texts instead.
    if (isText(node) || isField(node)) yoga.setMeasureFunc(measure(node));
    else if (!node.name.startsWith('RNSVG')) {
      for (const child of node.children) {
        if (!isLetters(child)) yoga.insertChild(toYoga(child), yoga.getChildCount());
        else if (child.props.text) report(`"${child.props.text}" stands outside a text`, { node });
      }
    }
    return yoga;
  }

  const config = Yoga.Config.create();
  config.setErrata(Errata.All);

  // `dispatch` is looked up at the call, since the renderer registers it after the drawing is
  // made. The guard turns an error in the app's handler into a report.
  const tell = (view, name, event) =>
    engine.guard(() => dispatch(view.instance, name, engine.take(event)));
  // place runs while the renderer is still handing over its tree, so the event waits for a timer
  // and reaches the app after that.
  const tellLater = (...told) => engine.setTimer(() => tell(...told));

  /** Notes where a view has come to lie, and tells it when that is new. */
  function place(node, parent) {
    const { view, yoga, props } = node;
    // draw frees the layout nodes once the views are placed, so no node may keep a reference to
    // its own.
    node.yoga = undefined;
    Object.assign(view, { node, parent });
    // What lies within a text or an RNSVG view got no layout node. It still learns its node and
    // parent, but no position.
    if (yoga) {
      const { left: x, top: y, width: wide, height: high } = yoga.getComputedLayout();
      const [scrolledX, scrolledY] = parent.view.offset;
      // For a new view this is undefined, which differs from any text, so the first layout is told
      // as well.
      const before = JSON.stringify(view.layout);
      view.layout = { x, y, width: wide, height: high };
      // A parent at 100 that is scrolled by 30 puts a child with an offset of 40 at 110. The
      // parent must be placed first, which the recursion sees to.
      view.pageX = parent.view.pageX + x - scrolledX;
      view.pageY = parent.view.pageY + y - scrolledY;
      if (props.onLayout && JSON.stringify(view.layout) !== before)
        tellLater(view, 'topLayout', { layout: view.layout, target: view.tag });
      if (props.onTextLayout && JSON.stringify(view.layout) !== before)
        tellLater(view, 'topTextLayout', {
          lines: linesOf(node, wide).map((text) => ({ text })),
          target: view.tag,
        });
    }
    for (const child of node.children) place(child, node);
  }

  function draw(children) {
    const layout = { x: 0, y: 0, width, height };
    // place does not run for the window itself, so it is given the layout, page position and
    // offset that its children read from their parent.
    window = make({ offset: [0, 0], pageX: 0, pageY: 0, layout }, 'Window', {}, children);
    const yoga = toYoga(window);
    yoga.calculateLayout(width, height, isRtl ? Direction.RTL : Direction.LTR);
    for (const child of children) place(child, window);
    // The layout nodes lie in WebAssembly memory, which the garbage collector does not clear. This
    // must come after place, which still reads them.
    yoga.freeRecursive();
    drawing.changes += 1;
  }

  const boxOf = ({ view }) => [view.pageX, view.pageY, view.layout.width, view.layout.height];
  const measures = {
    getBoundingClientRect: (node) => engine.list(boxOf(node)),
    measure({ view }, tell) {
      const { x, y, width: wide, height: high } = view.layout;
      tell(x, y, wide, high, view.pageX, view.pageY);
    },
    measureInWindow: (node, tell) => tell(...boxOf(node)),
    // The result is relative to the other view: a box at 110 against one at 100 gives 10. The
    // third argument goes unused.
    measureLayout(node, other, _, tell) {
      const [x, y, wide, high] = boxOf(node);
      tell(x - other.view.pageX, y - other.view.pageY, wide, high);
    },
  };

  const manager = {
    ...measures,
    // The props are copied, so that the node does not hang on the object that the renderer passes.
    createNode: (tag, name, _, props, instance) =>
      make({ tag, instance, offset: [0, 0] }, name, { ...props }),
    // The children start empty here, and the renderer adds them with appendChild. A clone with new
    // props alone shares the array of the old version.
    cloneNodeWithNewChildren: (node) => clone(node, {}, []),
    cloneNodeWithNewProps: (node, news) => clone(node, news, node.children),
    cloneNodeWithNewChildrenAndProps: (node, news) => clone(node, news, []),
    createChildSet: () => [],
    appendChild: (parent, child) => void parent.children.push(child),
    appendChildToSet: (children, child) => void children.push(child),
    completeRoot: (_, children) => draw(children),
    registerEventHandler(handler) {
      dispatch = handler;
    },
    unstable_getCurrentEventPriority: () => 16,
    setIsJSResponder() {},
    dispatchCommand({ view }, name, [x, y]) {
      // The offset is kept on the view, and place subtracts it from the page positions of the
      // children at the next drawing.
      if (name === 'scrollTo') view.offset = [x, y];
    },
    sendAccessibilityEvent() {},
    // Asked for views that are gone.
    findShadowNodeByTag_DEPRECATED() {},
  };

  // The app may still hold an older version of a view; this leads to the one drawn last. What has
  // no view or was not drawn yet leads to the window.
  const currentOf = ({ view }) => view?.node ?? window;
  const findById = (node, id) =>
    node.props.nativeID === id
      ? node
      : node.children.map((child) => findById(child, id)).find(Boolean);
  const dom = {
    ...measures,
    getChildNodes: (node) => engine.list(currentOf(node).children.map(({ view }) => view.instance)),
    getInnerSize: ({ view: { layout } }) => engine.list([layout.width, layout.height]),
    getScrollPosition: ({ view }) => engine.list(view.offset),
    getScrollSize(node) {
      // The first child counts as the content that scrolls; without children the view's own size
      // is given.
      const { layout } = (currentOf(node).children[0] ?? node).view;
      return engine.list([layout.width, layout.height]);
    },
    getTagName: ({ name }) => `RN:${name}`,
    getElementById: (node, id) => findById(currentOf(node), id)?.view.instance ?? null,
    linkRootNode: () => ({}),
  };

  const isHidden = ({ props }) =>
    props.display === 'none' || props.importantForAccessibility === 'no-hide-descendants';
  // A hidden view takes its whole subtree with it. Parents come before their children, so later
  // entries lie above.
  const visible = (node) => (isHidden(node) ? [] : [node, ...node.children.flatMap(visible)]);
  const answers = {
    RNViewShot: {
      /** Android leaves out a view that only holds others, unless that is forbidden. */
      async captureRef(tag) {
        // The search covers visible views alone. The empty object makes a view that is not found
        // fail the next check, just like one without `collapsable` set to false.
        const { props } = drawing.nodes().find(({ view }) => view.tag === tag) ?? {};
        if (props?.collapsable !== false) throw new Error(`There is no view ${tag} to picture`);
        return 'file:///cache/view.png';
      },
    },
  };
  const drawing = {
    manager,
    dom,
    answers,
    tell,
    changes: 0,
    /** Whatever is on screen, from below to above. */
    nodes: () => visible(window),
  };
  // This gives the window a first version, so that `nodes` and `dom` work before the renderer
  // completes a tree. It stands last because draw needs `config` and `drawing` to exist.
  draw([]);
  return drawing;
}
