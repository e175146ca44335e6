import {type ReactNode} from 'react';
import {type PageTracker} from '@/runtime/analytics';
import {Page, useWayBack} from '@/ui/page';
import {BarcodeScanIcon, IconSlot} from './icons';
import {SearchHistory} from './SearchHistory';
import {SearchNavbar} from './SearchNavbar';
import {type useSearchWithHistory} from './useSearchWithHistory';

interface SearchPageProps {
  search: ReturnType<typeof useSearchWithHistory>;
  placeholder: string;
  tracker: PageTracker;
  /** What the tracker calls the presses. */
  targets: Record<'clear' | 'submit' | 'chooseEarlier' | 'removeEarlier' | 'clearHistory', string>;
  /** Opens a scanner. */
  onScan?: () => void;
  /** What is found, as long as there is a search in force. */
  children: ReactNode;
}

/** A screen that searches: a field with the way back, and below it earlier searches or what is found. */
export function SearchPage({
  search: [{value, finalVal, history}, actions],
  placeholder,
  tracker,
  targets,
  onScan,
  children,
}: SearchPageProps) {
  const goBack = useWayBack({tracker});
  const reported =
    <Args extends unknown[]>(target: string, action: (...args: Args) => void) =>
    (...args: Args) => {
      tracker.target(target).click();
      action(...args);
    };
  return (
    <Page>
      <SearchNavbar
        placeholder={placeholder}
        value={value}
        onChangeText={actions.change}
        onSubmitEditing={reported(targets.submit, () => actions.submit())}
        onClear={reported(targets.clear, () => actions.change(''))}
        onBackPress={goBack}
        Icon={
          onScan && (
            <IconSlot aria-label="Scan a label" onPress={onScan}>
              <BarcodeScanIcon />
            </IconSlot>
          )
        }
      />
      <Page.Body>
        {finalVal ? (
          children
        ) : (
          <SearchHistory
            data={history.history}
            onSelect={reported(targets.chooseEarlier, actions.history.onSelect)}
            onRemove={reported(targets.removeEarlier, actions.history.remove)}
            onClearHistory={reported(targets.clearHistory, actions.history.clearAll)}
          />
        )}
      </Page.Body>
    </Page>
  );
}
