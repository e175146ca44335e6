import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {useWayBack} from '@/ui/page';
import {ChoiceRow} from '../shared/ChoiceRow';
import {useIssueTypes} from '../shared/issueTypes';
import {CreateTicketPage} from './CreateTicketPage';
import {issueTracker as tracker, targets} from './targets';

/** The first step to a new ticket. */
export default withScreenTracking(function SelectIssue() {
  const [{navigation}, {goToSupport}] = useAppNavigator();
  const issueTypes = useIssueTypes();
  useWayBack({tracker});
  const close = () => {
    tracker.target(targets.CLOSE).click();
    navigation.goBack();
  };
  return (
    <CreateTicketPage request={issueTypes} title="Select an Issue" onClose={close}>
      {issueTypes.data?.map(issue => (
        <ChoiceRow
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
