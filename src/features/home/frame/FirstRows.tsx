import {type ReactElement, type ReactNode} from 'react';
import {getShowMoreCta} from './getShowMoreCta';
import {WidgetBody} from './WidgetBody';
import {WidgetBottomSheet} from './WidgetBottomSheet';

/** How many stand in the widget itself. */
const noOfItemsToRender = 3;

interface FirstRowsProps {
  rows: readonly ReactElement[];
  /** What one row is, for the link to the others: "action". */
  keyword: string;
  /** Over the sheet. */
  title?: string | null;
  icon?: string | null;
  /** What the sheet holds; without it, all rows. */
  children?: ReactNode;
}

/** The first rows of a list, and a link to a sheet with all of them. */
export function FirstRows({rows, keyword, title, icon, children = rows}: FirstRowsProps) {
  const showMoreCta = getShowMoreCta(rows.length, noOfItemsToRender, keyword);
  return (
    <WidgetBody showMoreCta={showMoreCta}>
      {rows.slice(0, noOfItemsToRender)}
      {showMoreCta && (
        <WidgetBottomSheet showMoreCta={showMoreCta} title={title} icon={icon}>
          {children}
        </WidgetBottomSheet>
      )}
    </WidgetBody>
  );
}
