import {StyleSheet} from 'react-native';
import {ListingsMenu} from '@/kits/listingsMenu';
import {isKinnaboVertical} from '@/kits/settlement';
import {type ListingsScreens} from '@/routes';
import {useAppNavigator, useAreaStack} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {SideBySide} from '@/ui/layout';
import {BackdropLoader, snackbar} from '@/ui/overlays';
import {TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {type TutorialProps, withTutorial} from '@/ui/tutorial';
import {showProductRequests} from '../shared/showProductRequests';
import {DraftTabs} from './DraftTabs';
import {LockedDraft} from './LockedDraft';
import {MissingDraft} from './MissingDraft';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {type DraftVisit, useDraft} from './useDraft';

interface DraftFormProps extends DraftVisit {
  title: string;
  context?: string;
  initialActiveIndex?: number;
}

function Form({
  title,
  context,
  initialActiveIndex,
  startTutorial,
  ...visit
}: DraftFormProps & TutorialProps) {
  const [{navigation}, {goToListings}] = useAppNavigator();
  const draft = useDraft(visit);
  const stack = useAreaStack<ListingsScreens>();
  const leave = () =>
    stack.getState().index
      ? stack.popToTop()
      : stack.replace('ListingsSummary', {tab: 'OFF_STORE'});
  /** Who has changed something is done with the steps that led here. */
  const mayLeave = () => {
    if (draft.isChanged) leave();
    return !draft.isChanged;
  };
  const {isLocked, isBusy} = draft;
  const isNewProduct = visit.mode !== 'EDIT_OSN';

  const save = () => {
    tracker.target(targets.SAVE.DRAFT).click();
    draft.saveDraft();
  };
  const sendToQC = async () => {
    tracker.target(targets.SAVE.SEND_QC).click();
    if (!(await draft.sendToQC())) return;
    const {SEND_QC_CREATE, SEND_QC_EDIT} = targets.SAVE;
    tracker.target(isNewProduct ? SEND_QC_CREATE : SEND_QC_EDIT).success();
    // A notification may have led the seller elsewhere meanwhile.
    if (!navigation.isFocused()) {
      snackbar.show({text: 'Listing sent to QC successfully', variant: 'positive'});
      return;
    }
    const own = isKinnaboVertical(draft.summary.vertical) ? 'KINNABO' : 'ORVANTA';
    const marketplace = context ?? own;
    if (isNewProduct) {
      goToListings({
        screen: 'DraftCreateSuccess',
        params: {marketplace, ...draft.summary},
      });
    } else {
      showProductRequests('EDIT', marketplace);
    }
  };

  return (
    <TitledPage
      title={title}
      tracker={tracker}
      mayLeave={mayLeave}
      request={draft.request}
      missing={<MissingDraft />}
      unsent={draft.unsent}
      actions={
        <ListingsMenu
          tracker={tracker}
          feedbackName="Draft_Manual"
          helpTitle="Add Listings Help"
          entries={[{label: 'Tutorial', target: targets.TUTORIAL, onPress: startTutorial}]}
        />
      }
      foot={
        <SideBySide room={140} align="center" spacing={8}>
          <Button
            variant="outline"
            loading={isBusy}
            disabled={isLocked}
            onPress={save}
            style={styles.outlined}>
            SAVE
          </Button>
          <Button loading={isBusy} disabled={isLocked} onPress={() => void sendToQC()}>
            SEND TO QC
          </Button>
        </SideBySide>
      }
      style={styles.page}>
      {isLocked ? (
        <LockedDraft onLeave={leave} />
      ) : (
        <DraftTabs
          draft={draft}
          draftId={visit.id}
          hasSteps={isNewProduct}
          initialActiveIndex={initialActiveIndex}
        />
      )}
      <BackdropLoader visible={draft.isOnItsWay} />
    </TitledPage>
  );
}

export const DraftForm = withTutorial<DraftFormProps>(Form, {
  PageEv: tracker,
  ftueKey: 'productinfo_listing_tutorial',
  tutorialSteps,
});

const styles = StyleSheet.create({
  page: {backgroundColor: OvColors.White},
  outlined: {borderColor: OvColors.Blue},
});
