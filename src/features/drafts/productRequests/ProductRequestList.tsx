/*
 * Renders a paged list of requests and gives each card the one control that fits its state. The
 * caller owns the list and the params, while useRequestActions tracks what is under way for each
 * key. controlOf joins the two with the delete mode to choose a spinner, a delete icon, an action
 * or nothing. A card whose request is leaving is told so through LeavingCard.
 */
import {ActivityIndicator, StyleSheet} from 'react-native';
import {TextLoader} from '@/ui/display';
import {DeleteIcon} from '@/ui/icons';
import {Column, Row, slopFor, Touchable} from '@/ui/layout';
import {LeavingCard, Pagination} from '@/ui/lists';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, withTutorialView} from '@/ui/tutorial';
import {PicturePlaceholder, RequestCard} from './RequestCard';
import {type ProductRequest, type ProductRequestParams} from './requests';
import {stateOf} from './states';
import {type useRequestList} from './useProductRequests';
import {useRequestActions} from './useRequestActions';

/**
 * Wrapped once at module level; wrapping during a render would make a new component type each time
 * and remount the cards.
 */
const Card = withTutorialView(LeavingCard);

interface ProductRequestListProps {
  list: ReturnType<typeof useRequestList>;
  params: ProductRequestParams;
  /** Each card can be deleted, and do nothing else. */
  deleteMode?: boolean;
  /**
   * Without it a long press does nothing, as in the search results.
   */
  onLongPress?: () => void;
  /** Of the guided tour, shown at the first card. */
  tutorialStep?: TutorialStep;
}

/** Product requests as cards, each with what can be done about it. */
export function ProductRequestList({
  list,
  params,
  deleteMode = false,
  onLongPress,
  tutorialStep,
}: ProductRequestListProps) {
  const actions = useRequestActions(params.requestType);

  // The order of the checks matters: a busy request shows its spinner even in delete mode, so it
  // can't be acted on twice, and delete mode hides the usual action.
  const controlOf = (request: ProductRequest) => {
    const {key, status, title, variantsDetails} = request;
    const {action} = stateOf(status);
    // A count of 2 disables the action, while 1 or a missing count leaves it enabled. Deleting is
    // not affected by it.
    const hasVariants = (variantsDetails?.variant_count ?? 0) > 1;
    // This stateOf belongs to the actions and goes by key; the imported one used above goes by
    // status.
    if (actions.stateOf(key)) return <ActivityIndicator size={20} />;
    if (deleteMode) {
      // A request in quality check keeps its delete icon, but faded and disabled.
      const isLocked = status === 'QC_IN_PROGRESS';
      return (
        <DeleteIcon
          size={20}
          aria-label={`Delete ${title ?? 'request'}`}
          color={OvColors.Blue}
          disabled={isLocked}
          touchableStyle={isLocked && styles.off}
          hitSlop={12}
          onPress={() => void actions.askToDelete(request)}
        />
      );
    }
    // Some statuses have no action, and their cards then get no control.
    return action ? (
      <Touchable
        disabled={hasVariants}
        hitSlop={slopFor(28)}
        onPress={() => actions.open(request)}
        style={[styles.action, hasVariants && styles.off]}>
        <Text type={TextType.CAPTION} fontWeight="bold" color={OvColors.Blue}>
          {action}
        </Text>
      </Touchable>
    ) : null;
  };

  // The cards depend on deleteMode and actions, which are not part of the items; extraData passes
  // them on so that rows are drawn again when only these change.
  return (
    <Pagination
      {...list}
      params={params}
      refreshOnMount
      keyboardShouldPersistTaps="handled"
      LoaderComponent={RequestCardLoader}
      keyExtractor={({key}) => key}
      extraData={[deleteMode, actions]}
      renderItem={({item, index}) => (
        <Card
          isLeaving={actions.stateOf(item.key) === 'leaving'}
          tutorialStep={index === 0 ? tutorialStep : undefined}>
          {/* Only a long press means the card itself: it is no button. */}
          <Touchable
            accessible={false}
            role="none"
            tabIndex={-1}
            pressedStyle={null}
            onLongPress={onLongPress}
            style={styles.row}>
            <RequestCard data={item} control={controlOf(item)} />
          </Touchable>
        </Card>
      )}
    />
  );
}

/**
 * Takes the shape of a card, with a picture and three lines of text, while requests load.
 */
const RequestCardLoader = () => (
  <Row align="flex-start" spacing={8} aria-busy style={styles.loader}>
    <PicturePlaceholder />
    <Column spacing={8}>
      <TextLoader />
      <TextLoader chars={30} />
      <TextLoader chars={30} />
    </Column>
  </Row>
);

const styles = StyleSheet.create({
  row: {borderBottomWidth: 1, borderBottomColor: OvColors.GrayBottomBorder},
  action: {
    minHeight: 28,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 14,
    borderColor: OvColors.Blue,
  },
  off: {opacity: 0.3},
  loader: {padding: 12, backgroundColor: OvColors.White},
});
