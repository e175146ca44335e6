import {createContext} from 'react';
import {Dimensions, type LayoutRectangle} from 'react-native';

const {height, width} = Dimensions.get('window');

interface PageContextValue {
  /** Until the page has been laid out. */
  loading: boolean;
  /** The window's size when the app started. */
  dimensions: {window: {height: number; width: number}};
  layout?: LayoutRectangle;
}

export const unmeasuredPage: PageContextValue = {
  loading: true,
  dimensions: {window: {height, width}},
};

export const PageContext = createContext(unmeasuredPage);
