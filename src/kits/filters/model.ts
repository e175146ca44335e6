import {type ComponentType} from 'react';

/** A part of the panel that may still have to come from the server. */
export interface Loadable<Data> {
  loading: boolean;
  error?: unknown;
  data?: Data | null;
}

/** Days as "YYYY-MM-DD". */
export interface Period {
  startDate: string;
  endDate: string;
}

/** One value of a category that the seller can choose. */
export interface FilterSubCategory {
  /** The value as the server knows it. */
  id: string | number | boolean;
  name: string;
  /** "TEXT" when not given. */
  type?: 'TEXT' | 'TREE' | 'DEFINED_DATE_RANGE' | 'DATE_RANGE';
  /** Its place among all its siblings: a search shows fewer of them. */
  index?: number;
  selected?: boolean;
  data?: Partial<Period> & {sortOrder?: 'ASC' | 'DESC'};
  children?: FilterSubCategory[];
}

export interface Span {
  minValue: number;
  maxValue: number;
}

export interface RangeControlProps {
  range: Span;
  value: Span;
  setValue: (value: Span) => void;
}

/** A category's values as the stretch between two numbers. */
export interface FilterRange extends Partial<Span> {
  /** The whole range when not given. */
  selectedRange?: Span;
  step?: number;
  inputEditable?: boolean;
  /** How a number is shown, where it isn't shown as it is. */
  valueMap?: (value: number) => string;
  prefix?: string;
  suffix?: string;
  align?: 'left' | 'right';
  /** Drawn under the slider. */
  CustomComponent?: ComponentType<RangeControlProps>;
  /** Names a stretch that has a name; others are told by their ends. */
  selectionText?: (chosen: Span) => string | undefined;
}

interface Category {
  /** The server's name for it; applied filters find their category by it. */
  id: string;
  name: string;
  /** Out of the seller's reach; what is chosen in it still counts. */
  hidden?: boolean;
}

export interface ListCategory extends Category {
  selectionType: 'SINGLE' | 'MULTIPLE';
  /** Of a "SINGLE" one: pressed again, the chosen value is let go. */
  clearable?: boolean;
  /** "SIMPLE_LIST" when not given. */
  subCategoryViewType?: 'SIMPLE_LIST' | 'SEARCHABLE_LIST';
  subCategories?: Loadable<FilterSubCategory[]>;
}

export interface RangeCategory extends Category {
  selectionType: 'RANGE';
  subCategories?: Loadable<FilterRange>;
}

export type FilterCategory = ListCategory | RangeCategory;

/** All that the panel shows. */
export type FiltersRequest = Loadable<{
  selectedCategory?: {index: number};
  categories: FilterCategory[];
}>;

type Applied<C extends FilterCategory, Values> = Omit<C, 'subCategories'> & {
  subCategories: Values;
};

/** A category with nothing but what was chosen in it. */
export type AppliedFilter =
  Applied<ListCategory, FilterSubCategory[]> | Applied<RangeCategory, FilterRange>;

/** A choice in a list. */
export interface ValueSelection {
  category: ListCategory;
  /** Its row's place on the screen. */
  index: number;
  subCategory: FilterSubCategory;
  selectionInfo: Partial<Period> & {
    /** Of a tree: the `index` of each node from the top to the pressed one. */
    path?: readonly number[];
  };
}

export interface RangeSelection {
  category: RangeCategory;
  selectionInfo: Span;
}

export type SubCategorySelection = ValueSelection | RangeSelection;

/** A filter that is switched at a touch, beside the panel. */
export interface QuickFilterChip {
  id: string;
  name: string;
  categoryId: string;
  value: FilterSubCategory['id'];
  selected: boolean;
}
