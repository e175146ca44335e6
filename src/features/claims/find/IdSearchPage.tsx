import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {SearchNavbar} from '@/kits/search';
import {type PageTracker} from '@/runtime/analytics';
import {InfoIcon} from '@/ui/icons';
import {Page, useWayBack} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DNE_UNSUPPORTED_ERROR_MSG} from '../shared/messages';
import {Note} from '../shared/ResultNotes';
import {type useIdSearch} from './useIdSearch';

interface IdSearchPageProps {
  search: ReturnType<typeof useIdSearch>;
  placeholder: string;
  tracker: PageTracker;
  onSubmitEditing?: () => void;
  /** Stands between the field and what is found. */
  notice?: ReactNode;
  /** What to search for, where nothing is found. */
  hint?: string | false;
  children: ReactNode;
}

/** A field for an id, and below it the returns that are found. */
export function IdSearchPage({
  search: {text, setText, loading, error, retry, lines},
  placeholder,
  tracker,
  onSubmitEditing,
  notice,
  hint,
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
        <Page.Scroll>
          {hint && (
            <Text color={OvColors.Gray4} style={styles.hint}>
              {hint}
            </Text>
          )}
          {children}
          {lines?.some(({shipment_expectation}) => shipment_expectation === 'dont_expect') && (
            <Note Icon={InfoIcon} color={OvColors.Black} text={DNE_UNSUPPORTED_ERROR_MSG} />
          )}
        </Page.Scroll>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({
  hint: {marginTop: 24, marginHorizontal: 12, textAlign: 'center'},
});
