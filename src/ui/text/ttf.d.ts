declare module '*.ttf' {
  /** Where a browser finds the file. */
  const address: string;
  export default address;
}
