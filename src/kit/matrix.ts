/** Affine matrices, and how a placement becomes one. */

export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export interface Point {
  x: number;
  y: number;
}

/** Where and how an object stands in its parent: x and y say where the registration point lands. */
export interface Placement {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  /** Degrees, clockwise; never wrapped. */
  rotation: number;
  skewX: number;
  skewY: number;
  regX: number;
  regY: number;
}

const RAD = Math.PI / 180;

export const identity = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });

export const sameMatrix = (m: Matrix, n: Matrix): boolean =>
  m.tx === n.tx && m.ty === n.ty && m.a === n.a && m.b === n.b && m.c === n.c && m.d === n.d;

export function setPlacement(m: Matrix, p: Placement): void {
  const kx = p.skewX + p.rotation;
  const ky = p.skewY + p.rotation;
  if (kx === 0 && ky === 0) {
    m.a = p.scaleX;
    m.b = 0;
    m.c = 0;
    m.d = p.scaleY;
  } else {
    m.a = Math.cos(ky * RAD) * p.scaleX;
    m.b = Math.sin(ky * RAD) * p.scaleX;
    m.c = -Math.sin(kx * RAD) * p.scaleY;
    m.d = Math.cos(kx * RAD) * p.scaleY;
  }
  m.tx = p.x - m.a * p.regX - m.c * p.regY;
  m.ty = p.y - m.b * p.regX - m.d * p.regY;
}

/** out = outer × inner; `out` may be `inner`, never `outer`. */
export function multiply(out: Matrix, outer: Matrix, inner: Matrix): Matrix {
  const { a, b, c, d, tx, ty } = inner;
  out.a = outer.a * a + outer.c * b;
  out.b = outer.b * a + outer.d * b;
  out.c = outer.a * c + outer.c * d;
  out.d = outer.b * c + outer.d * d;
  out.tx = outer.a * tx + outer.c * ty + outer.tx;
  out.ty = outer.b * tx + outer.d * ty + outer.ty;
  return out;
}

export const apply = (m: Matrix, x: number, y: number): Point => ({ x: m.a * x + m.c * y + m.tx, y: m.b * x + m.d * y + m.ty });

/** The point that `m` takes to (x, y), or null when `m` flattens everything. */
export function applyInverse(m: Matrix, x: number, y: number): Point | null {
  const det = m.a * m.d - m.b * m.c;
  if (Math.abs(det) < 1e-12) return null;
  const dx = x - m.tx;
  const dy = y - m.ty;
  return { x: (m.d * dx - m.c * dy) / det, y: (m.a * dy - m.b * dx) / det };
}
