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
