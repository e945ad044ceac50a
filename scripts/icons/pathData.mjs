const tokens = /[a-z]|[-+]?(?:\d*\.\d+|\d+\.?)(?:e[-+]?\d+)?/gi;
const arity = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

const round = (value) => String(Math.round(value * 1000) / 1000).replace(/^(-?)0\./, '$1.');

/** Resizes path data by the factor `scale`, and then moves it by `x` and `y`. */
export function placed(data, x, y, scale) {
  const parts = data.match(tokens);
  let out = '';
  let command = '';
  for (let i = 0; i < parts.length;) {
    if (/[a-z]/i.test(parts[i])) command = parts[i++];
    const kind = command.toLowerCase();
    const absolute = command !== kind;
    const values = parts.slice(i, i + arity[kind]).map(Number);
    i += arity[kind];
    const moved = values.map((value, index) => {
      if (kind === 'a' && index > 1 && index < 5) return value;
      if (kind === 'a' && index < 2) return value * scale;
      if (!absolute) return value * scale;
      const vertical =
        kind === 'v' || (kind === 'a' ? index === 6 : kind !== 'h' && index % 2 === 1);
      return value * scale + (vertical ? y : x);
    });
    out += command + moved.map(round).join(' ');
    if (kind === 'm') command = absolute ? 'L' : 'l';
  }
  return out;
}

/** Removes unneeded spaces from path data. The shape stays the same. */
export const compact = (data) =>
  data
    .trim()
    .replace(/\s+/g, ' ')
    .replace(/ ?(-|[a-z]) ?/gi, '$1');
