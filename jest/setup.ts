if (typeof window !== 'undefined' && !window.matchMedia) {
  // jsdom has none, and the animation library asks for reduced motion while it loads.
  window.matchMedia = (media: string) =>
    ({media, matches: false, addEventListener() {}, removeEventListener() {}}) as never;
}
