import { act, screen } from '@testing-library/react-native';
import { Dimensions, type StyleProp, StyleSheet } from 'react-native';
import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

/** A large one: texts grow with the screen, and what has a fixed height does not. */
const phone = { width: 430, height: 932, scale: 3, fontScale: 1 };
Dimensions.set({ window: phone, screen: phone });

type Style = Record<string, string | number | undefined>;

/** What a phone gets to know of a component. */
interface Part {
  type: string;
  props: {
    style?: StyleProp<Style>;
    inert?: boolean;
    numberOfLines?: number;
    onLayout?(event: LayoutEvent): void;
    // Of what scrolls:
    horizontal?: boolean;
    contentContainerStyle?: StyleProp<Style>;
    onContentSizeChange?(width: number, height: number): void;
  };
  children: (Part | string)[] | null;
}

interface LayoutEvent {
  nativeEvent: { layout: { x: number; y: number; width: number; height: number } };
  persist(): void;
}

interface Box {
  part: Part;
  style: Style;
  node: Node;
  words: Word[];
  children: Box[];
}

interface Word {
  text: string;
  width: number;
  lineHeight: number;
}

/**
 * Lays the drawn page out with the phones' own engine and tells its components their sizes until nothing changes any
 * more. Gives the texts that have too little room then: browsers are more generous, above all in boxes without a height.
 */
export async function findCrampedTexts(): Promise<string[]> {
  const createNode = await engine;
  const told = new Map<string, string>();
  for (let round = 0, calmRounds = 0; round < 100; round++) {
    const page = layOut(createNode);
    const news = sizeNews(page, told);
    const cramped = crampedTexts(page);
    page.node.freeRecursive();
    calmRounds = news.length > 0 ? 0 : calmRounds + 1;
    if (calmRounds === 3) return cramped;
    await act(async () => {
      for (const tell of news) tell();
      // The bank may answer meanwhile.
      await new Promise(done => setTimeout(done, 10));
    });
  }
  throw new Error('The page never comes to rest.');
}

/** Calls of `onLayout` for what has another size or place than it was told. */
function sizeNews({ part, style, node, children }: Box, told: Map<string, string>, path = ''): (() => void)[] {
  if (style.display === 'none') return [];
  const news = children.flatMap((child, index) => sizeNews(child, told, `${path}.${index}`));
  const { left: x, top: y, width, height } = node.getComputedLayout();
  const frame = [x, y, width, height].join();
  if (!part.props.onLayout || told.get(path) === frame) return news;
  told.set(path, frame);
  return [...news, () => part.props.onLayout?.({ nativeEvent: { layout: { x, y, width, height } }, persist() {} })];
}

function crampedTexts({ part, style, node, words, children }: Box, isInClosedBox = false): string[] {
  if (part.props.inert || style.display === 'none') return [];
  const { width, height } = node.getComputedLayout();
  const hasNoRoom = isInClosedBox || width < 1 || height < 1;
  if (part.type === 'Text') {
    const text = words.map(word => word.text).join('');
    // Rounding to the phone's pixels takes a little.
    const isCut = sizeOf(words, part, width + 0.5).height > height + 1;
    return text.trim() && (hasNoRoom || isCut) ? [`${text} (${Math.round(width)} x ${Math.round(height)})`] : [];
  }
  const isClosed = isInClosedBox || (hasNoRoom && (style.overflow === 'hidden' || style.overflow === 'scroll'));
  return children.flatMap(child => crampedTexts(child, isClosed));
}

const engine = loadYoga().then(yoga => {
  const config = yoga.Config.create();
  // As React Native sets it up.
  config.setErrata(Errata.All);
  config.setPointScaleFactor(phone.scale);
  return () => yoga.Node.create(config);
});

function layOut(createNode: () => Node): Box {
  const boxOf = (part: Part): Box => {
    const box: Box = { part, style: styleOf(part), node: createNode(), words: [], children: [] };
    setStyle(box.node, box.style);
    if (part.type === 'Text' || part.type === 'TextInput') {
      // Fields are a line high, whatever they contain.
      const words = wordsOf(part.type === 'Text' ? part : { ...part, children: ['I'] });
      box.words = words;
      box.node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const size = sizeOf(words, part, widthMode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width);
        // Phones give a text no more height than its parent has.
        return heightMode === MeasureMode.Undefined ? size : { ...size, height: Math.min(size.height, height) };
      });
      return box;
    }
    // What lies in a drawing has coordinates of its own.
    if (part.type === 'RNSVGSvgView') return box;
    for (const child of part.children ?? []) {
      if (typeof child === 'string') continue;
      const inner = boxOf(part.type === 'RCTScrollView' && child.type === 'View' ? contentOf(part, child) : child);
      box.node.insertChild(inner.node, box.children.length);
      box.children.push(inner);
    }
    return box;
  };
  const page = boxOf({ type: 'View', props: { style: phone }, children: [screen.toJSON()].flat() });
  page.node.calculateLayout('auto', 'auto');
  return page;
}

/** A component's style with what phones add to it. */
function styleOf({ type, props }: Part): Style {
  const style = StyleSheet.flatten(props.style) ?? {};
  if (type === 'RNSScreen') return { ...style, position: 'absolute', inset: 0 };
  if (type === 'RNSScreenStackHeaderConfig') return { display: 'none' };
  if (type !== 'RCTScrollView') return style;
  const flexDirection = props.horizontal ? 'row' : 'column';
  return { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll', ...style };
}

/** The view that scrolls in another, which tests draw without its properties. */
function contentOf({ props }: Part, content: Part): Part {
  const style = [props.horizontal && { flexDirection: 'row' }, props.contentContainerStyle];
  const onLayout = ({ nativeEvent: { layout } }: LayoutEvent) =>
    props.onContentSizeChange?.(layout.width, layout.height);
  return { ...content, props: { style, onLayout } };
}

const choices: Record<string, object> = {
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  alignItems: Align,
  alignSelf: Align,
  alignContent: Align,
  overflow: Overflow,
  display: Display,
  position: PositionType,
};

const inCapitals = (name: string) => name.replace(/(?:^|-)(\w)/g, (_match, letter: string) => letter.toUpperCase());

/** The engine's setter for each style that it knows, and the side that this is about. */
const setters: Record<string, [name: string, side?: Edge | Gutter]> = {};
for (const name of ['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio', ...Object.keys(choices)]) {
  setters[name] = [`set${inCapitals(name)}`];
}
for (const name of ['Width', 'Height']) {
  setters[name.toLowerCase()] = [`set${name}`];
  setters[`min${name}`] = [`setMin${name}`];
  setters[`max${name}`] = [`setMax${name}`];
}
for (const side of ['', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical'] as const) {
  const edge = Edge[side || 'All'];
  setters[`margin${side}`] = ['setMargin', edge];
  setters[`padding${side}`] = ['setPadding', edge];
  setters[`border${side}Width`] = ['setBorder', edge];
  setters[side.toLowerCase() || 'inset'] = ['setPosition', edge];
}
setters.position = ['setPositionType'];
setters.gap = ['setGap', Gutter.All];
setters.rowGap = ['setGap', Gutter.Row];
setters.columnGap = ['setGap', Gutter.Column];

function setStyle(node: Node, style: Style) {
  const call = node as unknown as Record<string, (...values: unknown[]) => void>;
  for (const [name, value] of Object.entries(style)) {
    if (value === undefined || value === null || !Object.hasOwn(setters, name)) continue;
    const [setter, ...side] = setters[name];
    call[setter](...side, name in choices ? Reflect.get(choices[name], inCapitals(String(value))) : value);
  }
}

function wordsOf({ props, children }: Part, inherited: Style = { fontSize: 14 }): Word[] {
  const { fontSize, lineHeight } = { ...inherited, ...StyleSheet.flatten(props.style) };
  return (children ?? []).flatMap(child => {
    if (typeof child !== 'string') return wordsOf(child, { fontSize, lineHeight });
    const size = Number(fontSize);
    return (child.match(/\s|\S+/g) ?? []).map(text => ({
      text,
      width: widthOf(text) * size,
      lineHeight: Number(lineHeight ?? size * 1.4),
    }));
  });
}

/** By rule of thumb, for a font size of 1. */
function widthOf(text: string): number {
  const narrow = text.match(/[\s.,:;'ijlI]/g)?.length ?? 0;
  const wide = text.match(/[mMW@]/g)?.length ?? 0;
  return 0.6 * text.length - 0.35 * narrow + 0.4 * wide;
}

function sizeOf(words: Word[], { props }: Part, room: number) {
  let lines = 1;
  let line = 0;
  let widest = 0;
  for (const { text, width } of words) {
    const isBlank = text.trim() === '';
    if (text === '\n' || (!isBlank && line > 0 && line + width > room)) {
      lines += 1;
      line = 0;
    }
    line += width;
    if (isBlank) continue;
    widest = Math.max(widest, Math.min(line, room));
    // What is too long for a line goes on in the next.
    for (; line > room && room > 0; line -= room) lines += 1;
  }
  const lineHeight = Math.max(0, ...words.map(word => word.lineHeight));
  return { width: widest, height: lineHeight * Math.min(lines, props.numberOfLines || lines) };
}
