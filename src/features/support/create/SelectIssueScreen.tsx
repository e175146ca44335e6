import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {LinkRow} from '@/ui/lists';
import {useIssueTypes} from '../shared/issueTypes';
import {CreateTicketPage} from './CreateTicketPage';
import {issueTracker as tracker, targets} from './targets';

/** The first step to a new ticket. */
export default withScreenTracking(function SelectIssue() {
  const [, {goToSupport}] = useAppNavigator();
  const issueTypes = useIssueTypes();
  return (
    <CreateTicketPage isFirst tracker={tracker} request={issueTypes} title="Select an Issue">
      {issueTypes.data?.map(issue => (
        <LinkRow
          key={issue.id}
          title={issue.issueType}
          onPress={() => {
            tracker.target(targets.ISSUE).select();
            goToSupport({screen: 'SupportSelectSubIssue', params: {issue}});
          }}
        />
      ))}
    </CreateTicketPage>
  );
}, tracker);
