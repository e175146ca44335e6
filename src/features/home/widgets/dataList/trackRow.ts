import {homepageTracker} from '../../targets';
import {type DataListRow} from './rows';

/** Reports tapped rows under the label of their widget. */
export const trackRow =
  (label: string) =>
  ({title, ctaAction}: DataListRow) =>
    homepageTracker
      .target('', label, {Alert_title: title ?? '', Alert_category: ctaAction ?? ''})
      .click();
