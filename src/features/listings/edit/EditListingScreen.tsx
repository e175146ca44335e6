import {useEffect, useState} from 'react';
import {FormFaults, useTaxLinks} from '@/kits/serverForm';
import {SettlementDetailsCard} from '@/kits/settlement';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAction, useLoadOnce} from '@/runtime/net';
import {askForRating} from '@/shell/rating';
import {RemoteImages} from '@/ui/format';
import {CheckIcon} from '@/ui/icons';
import {BackdropLoader, showToast, ToastType} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {MissingListing} from '../details/MissingListing';
import {useScrollOnce} from '../forms/useScrollOnce';
import {highlightOf, ratingQuestionFor, successText, titleOf} from './editModes';
import {EditSection} from './EditSection';
import {fetchFormSchema} from './requests';
import {chooseSections, FIELD_KEYS} from './sections';
import {targets, tracker} from './targets';
import {useEditForm} from './useEditForm';
import {useSettled} from './useSettled';

/** The form that changes a listing's price, stock or other parts. */
function EditListing(visit: ListingsScreens['EditListing']) {
  const {listingID, osn, formType = '', error: refusal} = visit;
  const schema = useLoadOnce(fetchFormSchema, formType, listingID);
  const form = useEditForm(schema, {
    listingID,
    formType,
    singleAttributeUpdate: !!(visit.isPrice || visit.isStock),
    refusal,
  });
  const links = useTaxLinks({listingID, osn});
  const [page, scroll] = useScrollOnce();
  const [highlighted, setHighlighted] = useState(() => highlightOf(visit));
  const [showsSettlement, setShowsSettlement] = useState(false);
  const [savings, setSavings] = useState(0);
  const settledPrice = useSettled(form.typedPrice);
  const price = settledPrice || form.typedPrice;
  const title = titleOf(visit);

  const save = useAction(form.save);

  const submit = async () => {
    tracker.target(`${title}_${targets.SAVE}`).click();
    const outcome = await save.run();
    if (!outcome) return;
    if (outcome.failure) return showToast(outcome.failure, ToastType.LONG);
    showToast(successText(visit));
    setHighlighted(undefined);
    // The settlement, too, goes by what the listing is now.
    setSavings(savings + 1);
    void schema.reload();
    await askForRating({
      ...ratingQuestionFor(visit),
      onEvent: event => tracker.target(`${targets.RATING}_${event}`).click(),
    });
  };
  useEffect(() => {
    if (refusal) showToast('Form submission failed');
  }, [refusal]);

  const toggleSettlement = () => {
    tracker.target(`${title}_${targets.SETTLEMENT}`).click();
    if (showsSettlement) scroll.forgetSettlement();
    setShowsSettlement(!showsSettlement);
  };
  const icons = {
    [FIELD_KEYS.ORVANTA_SELLING_PRICE]: {
      label: 'What you earn at this price',
      image: RemoteImages.CALCULATOR,
      onPress: toggleSettlement,
    },
  };

  return (
    <TitledPage
      title={title}
      exit="cross"
      variant="form"
      tracker={tracker}
      // After a save it is only asked for again for what the server has worked out from it.
      request={{...schema, error: savings ? null : schema.error}}
      missing={<MissingListing />}
      unsent={{
        since: form.keptSince,
        giveUp() {
          form.reset();
          // A save without an answer may have changed it since.
          void schema.reload();
        },
      }}
      actions={
        <Page.NavbarIcon Icon={CheckIcon} accessibilityLabel="Save" onPress={() => void submit()} />
      }>
      <Page.Scroll ref={page}>
        <FormFaults form={form} />
        {chooseSections(form.sections, visit).map(section => (
          <EditSection
            key={section.key}
            section={section}
            form={form}
            highlighted={highlighted}
            icons={icons}
            links={links}
          />
        ))}
        {showsSettlement && (
          <SettlementDetailsCard
            {...scroll.toSettlement}
            listingId={listingID}
            renderId={savings}
            attributes={
              price ? [{key: FIELD_KEYS.ORVANTA_SELLING_PRICE, data: [{value: price}]}] : undefined
            }
          />
        )}
      </Page.Scroll>
      <BackdropLoader visible={save.busy} />
    </TitledPage>
  );
}

type Props = ScreenProps<ListingsScreens['EditListing']>;

/** What is typed for one listing never passes to another. */
export default withScreenTracking(function EditListingScreen({route: {params}}: Props) {
  return <EditListing key={`${params.listingID} ${params.formType}`} {...params} />;
}, tracker);
