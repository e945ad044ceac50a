import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { circle, polygon } from './shapes.mjs';
import { toPathData } from './toPathData.mjs';

const require = createRequire(import.meta.url);
const kit = await require('pathkit-wasm/bin/pathkit.js')({
  wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')),
});

const { UNION, DIFFERENCE, INTERSECT } = kit.PathOp;

const parse = (data) => {
  const path = kit.FromSVGString(data);
  path.setFillType(kit.FillType.EVENODD);
  return path;
};

/**
 * Returns the outline of a line with round ends. Curves are enlarged first, because widening them
 * is exact only at a large size.
 */
function widened(data, width) {
  const path = kit.FromSVGString(data);
  const isCurved = /[acqst]/i.test(data);
  const scale = isCurved ? 12 : 1;
  path.transform(scale, 0, 0, 0, scale, 0, 0, 0, 1);
  path.stroke({ width: width * scale, cap: kit.StrokeCap.ROUND, join: kit.StrokeJoin.ROUND });
  path.simplify();
  path.transform(1 / scale, 0, 0, 0, 1 / scale, 0, 0, 0, 1);
  return path;
}

const badgeCentre = [58, 57];

/**
 * A pictogram under construction. Later parts cover earlier ones, and the result has one path for
 * each color.
 */
export class Picture {
  #layers = {
    white: kit.NewPath(),
    panel: kit.NewPath(),
    accent: kit.NewPath(),
    ink: kit.NewPath(),
  };
  #silhouette = kit.NewPath();
  #shadow = null;

  #cover(area) {
    for (const layer of Object.values(this.#layers)) layer.op(area, DIFFERENCE);
  }

  /** Adds a filled shape with an ink outline. */
  solid({ area, outline }, colour = 'white') {
    const covered = parse(area);
    this.#cover(covered);
    this.#layers[colour].op(covered, UNION);
    this.#silhouette.op(covered, UNION);
    const line = outline ? parse(outline) : widened(area, 2);
    this.#silhouette.op(line, UNION);
    this.#layers.ink.op(line, UNION);
    return this;
  }

  /**
   * Adds a thin part, such as a handle, a pole or a ribbon. It is filled and outlined, because
   * plain ink is hard to see on a dark page.
   */
  rod(data, colour = 'white', width = 4) {
    const covered = widened(data, width);
    this.#cover(covered);
    this.#layers[colour].op(covered, UNION);
    const line = widened(data, width + 2);
    this.#silhouette.op(line, UNION);
    line.op(widened(data, width - 2), DIFFERENCE);
    this.#layers.ink.op(line, UNION);
    return this;
  }

  panel(shape) {
    return this.solid(shape, 'panel');
  }

  accent(shape) {
    return this.solid(shape, 'accent');
  }

  /** Adds a colored area without an outline. */
  tint({ area }, colour = 'panel') {
    const tinted = parse(area);
    for (const [name, layer] of Object.entries(this.#layers)) {
      if (name !== 'ink') layer.op(tinted, DIFFERENCE);
    }
    this.#layers[colour].op(tinted, UNION);
    return this;
  }

  line(...data) {
    for (const one of data) this.#layers.ink.op(widened(one, 2), UNION);
    return this;
  }

  dot(x, y, radius = 1.5) {
    this.#layers.ink.op(parse(circle(x, y, radius).area), UNION);
    return this;
  }

  /** Adds the shadow of a badge, but only where it falls on the object. */
  #lift(shadow, area) {
    this.#shadow = parse(shadow);
    this.#shadow.op(this.#silhouette, INTERSECT);
    this.#shadow.op(parse(area), DIFFERENCE);
  }

  /** Adds a disc at the lower right, with a symbol such as a check mark or a plus. */
  badge(symbol) {
    const [x, y] = badgeCentre;
    const disc = circle(x, y, 14);
    this.#lift(circle(x - 2, y - 1.5, 16.5).area, disc.area);
    this.accent(disc);
    for (const [data, isFilled] of symbol) {
      const path = isFilled ? parse(data) : widened(data, 2);
      path.transform(1, 0, x, 0, 1, y, 0, 0, 1);
      this.#layers.ink.op(path, UNION);
    }
    return this;
  }

  warning() {
    const sign = (x, y, grow) =>
      polygon(
        [
          [59 + x, 41 - grow + y],
          [75 + x + grow, 71 + y],
          [43 + x - grow, 71 + y],
        ],
        3,
      );
    this.#lift(sign(-2, -1, 2).area, sign(0, 0, 0).area);
    this.accent(sign(0, 0, 0));
    return this.line('M59 53V61').dot(59, 65.5, 1.3);
  }

  /** Returns the path data for each color, from back to front. */
  layers() {
    const { white, panel, accent, ink } = this.#layers;
    const all = { white, panel, shadow: this.#shadow, accent, ink };
    return Object.fromEntries(
      Object.entries(all)
        .map(([name, path]) => [name, path ? toPathData(path.toCmds()) : ''])
        .filter(([, data]) => data),
    );
  }
}
