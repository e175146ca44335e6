import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {type BrandApprovalScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {isRecord} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {type ApprovalRequestDetail, fetchApprovalRequest} from '../shared/approvalRequest';
import {ApprovalsPage} from '../shared/ApprovalsPage';
import {NoSuchRequest} from '../shared/NoSuchRequest';
import {RequestDetails} from './RequestDetails';
import {tracker} from './targets';

interface RequestProps {
  id: string;
  /** The request, where the screen before has it. */
  known?: ApprovalRequestDetail;
}

function Request({id, known}: RequestProps) {
  const given = useRef(known);
  const request = useLoad(async (asked: string) => {
    const data = given.current;
    // Whoever asks again wants to know what has become of it.
    given.current = undefined;
    return data ? {data} : fetchApprovalRequest(asked);
  }, id);
  const [, {goToBrandApproval}] = useAppNavigator();
  return (
    <ApprovalsPage title="Brand Approval Request" tracker={tracker}>
      <Page.Body loading={request.loading}>
        {request.data ? (
          <RequestDetails request={request.data} />
        ) : (
          <NoSuchRequest
            error={request.error}
            onSearch={() => goToBrandApproval({screen: 'BrandApprovalDetailsSearch'})}
          />
        )}
      </Page.Body>
    </ApprovalsPage>
  );
}

/** A link can say anything; only a screen of the app hands over a loaded request. */
const isLoadedRequest = (request: unknown): request is ApprovalRequestDetail =>
  isRecord(request) && isRecord(request.brandSummary);

type Props = ScreenProps<BrandApprovalScreens['BrandApprovalDetail']>;

function ApprovalRequest({route}: Props) {
  const {id, request} = route.params ?? {};
  return id ? (
    <Request key={id} id={id} known={isLoadedRequest(request) ? request : undefined} />
  ) : (
    <ApprovalsPage title="Brand Approval Request" tracker={tracker}>
      <Text type={TextType.ERROR} style={styles.unnamed}>
        Something went wrong! Make sure that the Request ID is correct
      </Text>
    </ApprovalsPage>
  );
}

export default withScreenTracking(ApprovalRequest, tracker);

const styles = StyleSheet.create({unnamed: {padding: 24, textAlign: 'center'}});
