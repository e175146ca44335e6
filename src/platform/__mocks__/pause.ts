/** Tests wait for nothing; they may ask how long it would have been. */
export const pause = jest.fn(async (_milliseconds: number) => {});
