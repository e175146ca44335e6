import {useRef} from 'react';
import {StyleSheet, type TextInput} from 'react-native';
import {getSteps, NEW_LISTING, Stepper} from '@/kits/addListing';
import {stepsBack} from '@/kits/listings';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {Input} from '@/ui/inputs';
import {Column, Flex, useKeyboardShown} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ApplyForApproval} from '../shared/ApplyForApproval';
import {StatusMessages} from '../shared/StatusMessages';
import {SOMETHING_WRONG} from '../shared/texts';
import {brandStatusOf, negative} from './brandStatus';
import {RecentBrands} from './RecentBrands';
import {fetchRecentBrands} from './requests';
import {SuggestionList} from './SuggestionList';
import {targets, tracker} from './targets';
import {useBrandCheck} from './useBrandCheck';

type Params = NonNullable<ListingsScreens['BrandApprovalCheck']>;

/** Whether the seller may sell a brand in a vertical; from an approved one a new listing begins. */
function BrandApprovalCheck({vertical, context = 'ORVANTA', sourceid}: Params) {
  const [, {goToListings}] = useAppNavigator();
  const recentBrands = useLoadOnce(fetchRecentBrands).data?.recent_brands ?? [];
  const {brand, suggestions, approval, ...actions} = useBrandCheck(vertical);
  const field = useRef<TextInput>(null);
  const keyboardShown = useKeyboardShown();

  const result = approval.data;
  const status = brandStatusOf(result?.approval_status);
  const isApproved = result?.approval_status === 'APPROVED';
  const isSuggesting = suggestions.loading || !!suggestions.data;

  const reported = (target: string, act: () => unknown) => () => {
    tracker.target(target).click();
    act();
  };
  const choose = (target: string) => (chosen: string) =>
    reported(target, () => actions.change(chosen))();
  const closeSuggestions = () => {
    if (!isSuggesting) return true;
    actions.closeSuggestions();
    field.current?.blur();
    return false;
  };
  const goOn = () =>
    isApproved
      ? goToListings({screen: 'Draft', params: {mode: 'CREATE', brand, vertical, context}})
      : goToListings({screen: 'ListingsSummary'});

  return (
    <TitledPage
      title={NEW_LISTING}
      tracker={tracker}
      steps={stepsBack(sourceid)}
      mayLeave={closeSuggestions}
      style={styles.page}
      foot={
        keyboardShown ? null : result ? (
          <Button
            fullWidth
            variant={isApproved ? 'contained' : 'outline'}
            onPress={reported(targets.CREATE_DRAFT, goOn)}>
            {isApproved ? 'CONFIRM AND NEXT' : 'BACK TO LISTINGS'}
          </Button>
        ) : (
          <Button
            fullWidth
            loading={approval.loading}
            disabled={!brand.trim()}
            onPress={reported(targets.CHECK_BRAND, actions.check)}>
            CHECK BRAND
          </Button>
        )
      }>
      <Stepper steps={getSteps({vertical})} selectedIndex={1} />
      <Column spacing={12} style={styles.question}>
        <Text role="heading" fontWeight="bold" color={OvColors.Black}>
          Check for the brand you want to sell
        </Text>
        <Input
          ref={field}
          placeholder="Enter Brand Name"
          clearable
          returnKeyType="search"
          value={brand}
          onChangeText={actions.change}
          onSubmitEditing={reported(targets.BRAND_INPUT, actions.suggest)}
          RightIcon={result ? status.icon : null}
        />
      </Column>
      <Flex>
        <Page.Scroll contentContainerStyle={styles.content}>
          {!result && recentBrands.length ? (
            <RecentBrands list={recentBrands} onPress={choose(targets.RECENT_BRAND)} />
          ) : null}
          {approval.error ? (
            <StatusMessages
              texts={[approval.error.message || SOMETHING_WRONG]}
              color={negative.color}
            />
          ) : null}
          {result ? (
            <StatusMessages
              texts={result.reason_code?.length ? result.reason_code : [status.message]}
              color={status.color}
            />
          ) : null}
          {result?.approval_status === 'APPROVAL_REQD' ? (
            <ApplyForApproval
              kind="brand"
              onPress={() => goToListings({screen: 'BrandApprovalForm', params: {vertical, brand}})}
            />
          ) : null}
        </Page.Scroll>
        {isSuggesting ? (
          <SuggestionList
            list={suggestions.loading ? undefined : (suggestions.data?.brand_suggestions ?? [])}
            onSelect={choose(targets.SELECT_SUGGESTION_BRAND)}
          />
        ) : null}
      </Flex>
    </TitledPage>
  );
}

type Props = ScreenProps<ListingsScreens['BrandApprovalCheck']>;

export default withScreenTracking(function BrandApprovalCheckScreen({route: {params = {}}}: Props) {
  return <BrandApprovalCheck key={params.vertical} {...params} />;
}, tracker);

const styles = StyleSheet.create({
  page: {backgroundColor: OvColors.White},
  question: {padding: 12},
  content: {gap: 16},
});
