/*
 * Reads the compact text of a drawing into a view box and a list of layers that a drawing
 * component can paint. The text is split at semicolons: first a head, then one part per layer.
 * Each layer names its paints by short codes, and these are resolved here against the caller's
 * colours.
 */
import { drawings } from './tables';

/**
 * The width and height are for the component that draws; reading the layers does not need them.
 */
export interface DrawingProps {
  name: string;
  width?: number;
  height?: number;
  fill?: string;
  stroke?: string;
}

/**
 * The last resort, when neither the caller nor the drawing names a colour.
 */
const ink = '#262119';
/**
 * The opacity of an inside whose code starts with a small f.
 */
const faint = 0.25;

/** What a drawing is made of, in the caller's colours where it takes them. */
export function readLayers({ name, fill, stroke }: DrawingProps) {
  // An unknown name gives an empty text, and so an empty view box and no layers instead of an
  // error.
  const [head = '', ...layers] = (drawings[name] ?? '').split(';');
  // An empty code paints nothing, and one that starts with # is fixed whatever the caller asks.
  // Otherwise a capital S takes the caller's stroke and other letters the fill. Without that, the
  // colour after the letter is used, then the ink: 'S#fff' is #fff without a stroke, and a bare
  // 'S' is the ink.
  const paint = (code = '') => {
    if (code === '') return 'none';
    if (code.startsWith('#')) return code;
    // Uses || so that an empty colour counts as none, too.
    return (code.startsWith('S') ? stroke : fill) || code.slice(1) || ink;
  };
  // The head holds paint type, width and height up to its first comma, which the icon registry
  // reads. The view box is what follows that comma.
  return {
    viewBox: head.slice(head.indexOf(',') + 1),
    layers: layers.map((layer) => {
      // The outline comes last and must not contain a comma, since anything after a fourth one
      // would be cut off.
      const [inside, edge, lineWidth, d = ''] = layer.split(',');
      // An empty line width becomes undefined, which leaves the width to the renderer's default.
      return {
        d,
        fill: paint(inside),
        fillOpacity: inside?.startsWith('f') ? faint : undefined,
        stroke: paint(edge),
        strokeWidth: lineWidth || undefined,
      };
    }),
  };
}
