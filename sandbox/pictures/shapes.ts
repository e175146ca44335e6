export type Point = [x: number, y: number];

/** A line drawn with a round pen, and what it encloses when it is an area. */
export interface Shape {
  colour: string;
  /** Half the pen's width. */
  pen: number;
  points: Point[];
  isArea?: boolean;
}

export interface Drawing {
  width: number;
  height: number;
  /** Lowest first. */
  shapes: Shape[];
}

export const dot = (colour: string, x: number, y: number, radius: number): Shape => ({
  colour,
  pen: radius,
  points: [[x, y]],
});

export const line = (colour: string, pen: number, ...points: Point[]): Shape => ({
  colour,
  pen,
  points,
});

export const area = (colour: string, pen: number, ...points: Point[]): Shape => ({
  ...line(colour, pen, ...points),
  isArea: true,
});

/** With corners of `pen`; the box is the outer one. */
export const box = (
  colour: string,
  pen: number,
  [left, top]: Point,
  [right, bottom]: Point,
): Shape =>
  area(
    colour,
    pen,
    [left + pen, top + pen],
    [right - pen, top + pen],
    [right - pen, bottom - pen],
    [left + pen, bottom - pen],
  );

const along = (steps: number, place: (share: number) => Point): Point[] =>
  Array.from({length: steps + 1}, (_, step) => place(step / steps));

/** From one point to another, bent towards a third. */
export const bow = ([x0, y0]: Point, [x1, y1]: Point, [x2, y2]: Point): Point[] =>
  along(16, t => [
    (1 - t) ** 2 * x0 + 2 * t * (1 - t) * x1 + t ** 2 * x2,
    (1 - t) ** 2 * y0 + 2 * t * (1 - t) * y1 + t ** 2 * y2,
  ]);

/** What is drawn on a square of 100, in another size around another centre. */
export const placed = (shapes: Shape[], [x, y]: Point, width: number, height = width): Shape[] =>
  shapes.map(shape => ({
    ...shape,
    pen: (shape.pen * (Math.abs(width) + height)) / 2,
    points: shape.points.map(([left, top]): Point => [
      x + (left - 50) * width,
      y + (top - 50) * height,
    ]),
  }));

/** A part of a circle, clockwise; turns are counted from the top. */
export const arc = (x: number, y: number, radius: number, from = 0, to = 1): Point[] =>
  along(Math.ceil(48 * Math.abs(to - from)) || 1, t => {
    const angle = 2 * Math.PI * (from + (to - from) * t);
    return [x + radius * Math.sin(angle), y - radius * Math.cos(angle)];
  });

/** The colour with some of another in it. */
export function mix(colour: string, other: string, share: number): string {
  const [a, b] = [colour, other].map(hex => parseInt(hex.slice(1), 16));
  const parts = [16, 8, 0].map(shift => {
    const [from, to] = [(a >> shift) & 255, (b >> shift) & 255];
    return Math.round(from + (to - from) * share);
  });
  return `#${parts.map(part => part.toString(16).padStart(2, '0')).join('')}`;
}

export const darker = (colour: string) => mix(colour, '#101830', 0.28);
export const lighter = (colour: string) => mix(colour, '#ffffff', 0.35);
