import {type ScreenProps, type SupportScreens} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useUserService} from '@/runtime/session';
import {CreateTicketPage} from './CreateTicketPage';
import {getInitialValues, getSchema} from './incident';
import {draftTracker as tracker} from './targets';
import {TicketForm} from './TicketForm';

type Props = ScreenProps<SupportScreens['SupportTicketDraft']>;

/** The last step to a new ticket: the form that support has for it. */
export default withScreenTracking(function TicketDraft({route}: Props) {
  const {issue, subIssue} = route.params;
  const [{userData}] = useUserService();
  const schema = useLoadOnce(getSchema, subIssue.id);
  const fields = schema.data?.properties ?? [];
  return (
    <CreateTicketPage
      tracker={tracker}
      request={schema}
      title={`${issue.issueType} / ${subIssue.issueType}`}>
      {schema.data && userData && (
        <TicketForm
          fields={fields}
          firstValues={getInitialValues(fields, subIssue, userData)}
          subIssueId={subIssue.id}
        />
      )}
    </CreateTicketPage>
  );
}, tracker);
