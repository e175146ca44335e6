export const dropPicked = jest.fn((_uri: string) => {});
export const dropAllPicked = jest.fn(() => {});
