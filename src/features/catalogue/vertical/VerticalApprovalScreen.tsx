import {fetchApprovalStatus, getSteps, NEW_LISTING, Stepper} from '@/kits/addListing';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {useLoad, useLoadOnce} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {capitalizeSnakeCase} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Page, TitledPage, useWayBack} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ApplyForApproval} from '../shared/ApplyForApproval';
import {StatusMessages} from '../shared/StatusMessages';
import {SOMETHING_WRONG} from '../shared/texts';
import {Guidelines} from './Guidelines';
import {fetchVerticalDescription} from './requests';
import {targets, tracker} from './targets';
import {useFavourite} from './useFavourite';
import {VerticalDescriptionCard} from './VerticalDescriptionCard';

/** The colours of those statuses about which the seller can do nothing here. */
const closedColors: Readonly<Record<string, string | undefined>> = {
  DISAPPROVED: OvColors.CoralBackground,
  VERTICAL_RESTRICTED_FOR_MOBILE: OvColors.CoralBackground,
  VERTICAL_RESTRICTED_FOR_SEARCH_AND_SELL: OvColors.CoralBackground,
  DOCUMENTS_PENDING: OvColors.YellowExtraLight,
  APPROVAL_PENDING: OvColors.YellowExtraLight,
};

type Params = NonNullable<ListingsScreens['VerticalApproval']>;

/** What a vertical is for, and whether the seller may list products in it. */
function VerticalApproval({verticalName, verticalDisplayName, id, context = 'ORVANTA'}: Params) {
  const [, {goToListings}] = useAppNavigator();
  const name = verticalDisplayName || capitalizeSnakeCase(verticalName);
  const description = useLoadOnce(fetchVerticalDescription, verticalName);
  const approval = useLoad(fetchApprovalStatus, {vertical: verticalName});
  const {isFavourite, toggle} = useFavourite(id, context);
  const wayBack = {
    tracker,
    atEnd: () => goToListings({screen: 'SuperCategory', params: {context}}),
  };
  const searchAgain = useWayBack(wayBack);

  const {approval_status, reason_code} = approval.data ?? {};
  const status = approval_status ?? '';
  const reasons = reason_code ?? [];
  const isApproved = status === 'APPROVED';
  const closedColor = closedColors[status];

  const goOn = () => {
    tracker.target(targets.Next).click();
    goToListings({screen: 'BrandApprovalCheck', params: {vertical: verticalName, context}});
  };
  const apply = () => {
    tracker.target(targets.ApplyApproval).click();
    goToListings({screen: 'BrandApprovalForm', params: {vertical: verticalName}});
  };
  const reload = () => {
    void approval.reload();
    void description.reload();
  };

  return (
    <TitledPage
      {...wayBack}
      title={NEW_LISTING}
      style={{backgroundColor: OvColors.White}}
      request={{...description, loading: description.loading || approval.loading, reload}}
      foot={
        isApproved || closedColor || !approval.data ? (
          <Row spacing={12}>
            <Button variant="outline" style={{flex: 1}} onPress={searchAgain}>
              SEARCH AGAIN
            </Button>
            {isApproved ? (
              <Button style={{flex: 1}} onPress={goOn}>
                CONFIRM AND NEXT
              </Button>
            ) : null}
          </Row>
        ) : null
      }>
      <Stepper steps={getSteps({vertical: verticalName})} selectedIndex={0} />
      <Page.Scroll>
        {description.data && approval.data ? (
          <Column spacing={16}>
            <VerticalDescriptionCard
              description={description.data}
              name={name}
              isApproved={isApproved}
              isFavourite={isFavourite}
              onToggleFavourite={toggle}
            />
            {isApproved ? (
              <Guidelines
                verticalName={verticalName}
                displayName={name}
                onSell={other =>
                  goToListings({screen: 'VerticalApproval', params: {verticalName: other, context}})
                }
              />
            ) : null}
            {closedColor ? <StatusMessages texts={reasons} color={closedColor} /> : null}
            {status === 'APPROVAL_REQD' ? (
              <>
                {reasons.length ? (
                  <Text type={TextType.CAPTION} color={OvColors.CoralDark}>
                    {reasons[0]}
                  </Text>
                ) : null}
                <ApplyForApproval kind="vertical" onPress={apply} />
              </>
            ) : null}
          </Column>
        ) : (
          <StatusMessages
            texts={[approval.error?.message || SOMETHING_WRONG]}
            color={OvColors.CoralBackground}
          />
        )}
      </Page.Scroll>
    </TitledPage>
  );
}

type Props = ScreenProps<ListingsScreens['VerticalApproval']>;

/** Another vertical begins afresh: nothing that was said of the last one goes for it. */
export default function VerticalApprovalScreen({route: {params = {}}}: Props) {
  return <VerticalApproval key={params.verticalName} {...params} />;
}
