import {type ReactNode} from 'react';
import {SearchNavbar} from '@/kits/search';
import {type PageTracker} from '@/runtime/analytics';
import {Page, useWayBack} from '@/ui/page';
import {type useIdSearch} from './useIdSearch';

interface IdSearchPageProps {
  search: ReturnType<typeof useIdSearch>;
  placeholder: string;
  tracker: PageTracker;
  onSubmitEditing?: () => void;
  /** Stands between the field and what is found. */
  notice?: ReactNode;
  children: ReactNode;
}

/** A field for an id, and below it what is found. */
export function IdSearchPage({
  search: {text, setText, loading, error, retry},
  placeholder,
  tracker,
  onSubmitEditing,
  notice,
  children,
}: IdSearchPageProps) {
  const goBack = useWayBack({tracker});
  const clear = () => {
    tracker.target('Clear').click();
    setText('');
  };
  return (
    <Page>
      <SearchNavbar
        value={text}
        placeholder={placeholder}
        onChangeText={setText}
        onSubmitEditing={onSubmitEditing}
        onClear={clear}
        onBackPress={goBack}
      />
      {notice}
      <Page.Body loading={loading} error={error} onRetry={retry}>
        <Page.Scroll>{children}</Page.Scroll>
      </Page.Body>
    </Page>
  );
}
