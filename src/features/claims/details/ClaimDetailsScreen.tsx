import {useState} from 'react';
import {useReplyDraft} from '@/kits/conversation';
import {type ClaimsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {changeRow} from '@/runtime/net';
import {TitledPage} from '@/ui/page';
import {CollapsibleTabView} from '@/ui/tabs';
import {claims} from '../list/requests';
import {sendFile} from '../shared/sendFile';
import {Activity} from './Activity';
import {ClaimDetailsHeader} from './ClaimDetailsHeader';
import {Conversation} from './Conversation';
import {GET_CLAIM_DETAILS, replyToClaim} from './requests';
import {tracker} from './targets';

const routes = [
  {key: 'conversation', title: 'CONVERSATIONS'},
  {key: 'activity', title: 'ACTIVITY'},
];

function Claim({claimId}: {claimId: string}) {
  const [{data, loading, error}, {fetch}] = useGQLQuery(GET_CLAIM_DETAILS, {
    variables: {claim_id: claimId},
    fetchPolicy: 'no-cache',
    // The lists beneath may be older.
    onCompleted({getClaimDetails: newest}) {
      if (newest) changeRow(claims.concatenator, claimId, row => ({...row, status: newest.status}));
    },
  });
  const claim = data?.getClaimDetails;
  const incidentId = claim?.incident_id;
  const [index, setIndex] = useState(0);

  const reply = useReplyDraft({
    id: claimId,
    tracker,
    upload: sendFile,
    submit: ({thread, attachments}, sending) =>
      replyToClaim(
        {
          incident_id: incidentId ?? '',
          thread,
          attachments: attachments.map(({fileName, fileUploadUrl}) => ({fileName, fileUploadUrl})),
        },
        sending,
      ),
  });

  return (
    <TitledPage
      title={claimId}
      titleSelectable
      tracker={tracker}
      request={{loading: loading && !claim, error, data: claim, reload: fetch}}>
      {claim && (
        <CollapsibleTabView
          header={<ClaimDetailsHeader claim={claim} />}
          theme="inverted"
          navigationState={{index, routes}}
          onIndexChange={setIndex}
          renderScene={({route: {key}}) =>
            key === 'activity' ? (
              <Activity claim={claim} />
            ) : (
              incidentId && (
                <Conversation
                  incidentId={incidentId}
                  parentId={claim.parent_incident_ids?.[0]}
                  reply={reply}
                />
              )
            )
          }
        />
      )}
    </TitledPage>
  );
}

/** A claim, what is written about it, and how it has come along. */
function ClaimDetails({route: {params}}: ScreenProps<ClaimsScreens['TVGTicketDetails']>) {
  return <Claim key={params.claimId} claimId={params.claimId} />;
}

export default withScreenTracking(ClaimDetails, tracker);
