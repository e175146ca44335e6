import {type ScreenProps, type SupportScreens} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {LinkRow} from '@/ui/lists';
import {getSubIssueTypes} from '../shared/issueTypes';
import {CreateTicketPage} from './CreateTicketPage';
import {subIssueTracker as tracker, targets} from './targets';

type Props = ScreenProps<SupportScreens['SupportSelectSubIssue']>;

/** The second step to a new ticket: what exactly it is about. */
export default withScreenTracking(function SelectSubIssue({route}: Props) {
  const {issue} = route.params;
  const [, {goToSupport}] = useAppNavigator();
  const subIssueTypes = useLoadOnce(getSubIssueTypes, issue.id);
  return (
    <CreateTicketPage tracker={tracker} request={subIssueTypes} title={issue.issueType}>
      {subIssueTypes.data?.map(subIssue => (
        <LinkRow
          key={subIssue.id}
          title={subIssue.issueType}
          onPress={() => {
            tracker.target(targets.SUBISSUE).select();
            goToSupport({screen: 'SupportTicketDraft', params: {issue, subIssue}});
          }}
        />
      ))}
    </CreateTicketPage>
  );
}, tracker);
