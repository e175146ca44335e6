import {createContext, type RefObject, useContext} from 'react';
import type {ScrollView, View} from 'react-native';

type BringIntoView = (element: View) => void;

/** Scrolls to an element, and brings the tab that it stands in to the front. */
export const Reveal = createContext<BringIntoView>(() => {});

/** Room above the element, for a bar that sticks there and for a look at what stands before. */
const MARGIN = 120;

/** For the `Reveal` around what a page scrolls. */
export function useRevealIn(page: RefObject<ScrollView | null>): BringIntoView {
  const revealAround = useContext(Reveal);
  return element => {
    revealAround(element);
    // React Native's types leave it out.
    const scrolled = page.current as (ScrollView & {getInnerViewRef(): View | null}) | null;
    const content = scrolled?.getInnerViewRef();
    if (!content) return;
    element.measureLayout(content, (_x, y) =>
      page.current?.scrollTo({y: Math.max(0, y - MARGIN), animated: false}),
    );
  };
}
