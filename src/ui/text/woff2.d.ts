declare module '*.woff2' {
  /** Where a browser finds the file. */
  const address: string;
  export default address;
}
