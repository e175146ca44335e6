import {Fragment, type ReactElement, type ReactNode, useEffect, useRef} from 'react';
import {type TextInput} from 'react-native';
import {type PageTracker} from '@/runtime/analytics';
import {Page, useWayBack} from '@/ui/page';
import {BarcodeScanIcon, IconSlot} from './icons';
import {SearchHistory} from './SearchHistory';
import {SearchNavbar} from './SearchNavbar';
import {type useSearchWithHistory} from './useSearchWithHistory';

type Press = 'clear' | 'submit' | 'chooseEarlier' | 'removeEarlier' | 'clearHistory';

interface SearchPageProps {
  search: ReturnType<typeof useSearchWithHistory>;
  placeholder: string;
  tracker?: PageTracker;
  /** What the tracker calls the presses; without it they go unheard. */
  targets?: Record<Press, string> & {
    /** A submitted text is a click, too, unless the page's reports know it without a verb. */
    submitVerb?: 'plain';
  };
  /** The seller has touched the field. */
  onFocus?: () => void;
  /** Opens a scanner. */
  onScan?: () => void;
  /** Another way to search, at the end of the field. */
  Icon?: ReactElement;
  /** Takes the place of the field, say while results are picked. */
  bar?: ReactNode;
  mayLeave?: () => boolean;
  /** Stands below the earlier searches. */
  belowHistory?: ReactNode;
  /** What is found, as long as there is a search in force. */
  children: ReactNode;
  /** What is found keeps its filters when the same is searched for again, and asks by itself. */
  keepsResults?: boolean;
}

/** A screen that searches: a field with the way back, and below it earlier searches or what is found. */
export function SearchPage({
  search: [{value, finalVal, attempt, history}, actions],
  placeholder,
  tracker,
  targets,
  onFocus,
  onScan,
  Icon,
  bar,
  mayLeave,
  belowHistory,
  children,
  keepsResults = false,
}: SearchPageProps) {
  const goBack = useWayBack({tracker, mayLeave});
  const field = useRef<TextInput>(null);
  const isEmpty = !value && !finalVal;
  useEffect(() => {
    if (isEmpty) field.current?.focus();
  }, [isEmpty]);
  const reported =
    <Args extends unknown[]>(press: Press, action: (...args: Args) => void) =>
    (...args: Args) => {
      const verb = (press === 'submit' && targets?.submitVerb) || 'click';
      if (targets) tracker?.target(targets[press])[verb]();
      action(...args);
    };
  return (
    <Page>
      {bar || (
        <SearchNavbar
          ref={field}
          placeholder={placeholder}
          value={value}
          onFocus={onFocus}
          onChangeText={actions.change}
          onSubmitEditing={reported('submit', () => actions.submit())}
          onClear={reported('clear', () => actions.change(''))}
          onBackPress={goBack}
          Icon={
            onScan ? (
              <IconSlot aria-label="Scan a label" onPress={onScan}>
                <BarcodeScanIcon />
              </IconSlot>
            ) : (
              Icon
            )
          }
        />
      )}
      <Page.Body>
        {finalVal ? (
          <Fragment key={keepsResults ? undefined : attempt}>{children}</Fragment>
        ) : (
          <SearchHistory
            data={history.history}
            onSelect={reported('chooseEarlier', actions.history.onSelect)}
            onRemove={reported('removeEarlier', actions.history.remove)}
            onClearHistory={reported('clearHistory', actions.history.clearAll)}>
            {belowHistory}
          </SearchHistory>
        )}
      </Page.Body>
    </Page>
  );
}
