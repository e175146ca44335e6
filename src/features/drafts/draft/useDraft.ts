import {useEffect, useState} from 'react';
import {firstText} from '@/kits/serverForm';
import {failureText, useAction, useLoadOnce, useRequest} from '@/runtime/net';
import {sortByOrder, useLatest} from '@/runtime/util';
import {snackbar} from '@/ui/overlays';
import {type DraftMode, fetchDraftSchema, type ImageField} from '../shared/requests';
import {hasClientErrors} from './hasClientErrors';
import {useImages} from './images/useImages';
import {
  type DraftPayload,
  errorsOf,
  fetchMetaData,
  hasErrors,
  isWithQC,
  sendToQC,
  submitDraft,
} from './requests';
import {type DraftChanges, unsavedChanges} from './unsavedChanges';
import {useDraftForm} from './useDraftForm';

const CHECK_ERRORS = 'Please check the errors in the form';
const SOMETHING_WRONG = 'Something went wrong';
const NO_ANSWER = 'No answer came. Your changes stay on this phone: please save them again.';

export interface DraftVisit {
  mode: DraftMode;
  id: string;
  vertical?: string;
  brand?: string;
  osn?: string;
}

/** A draft with what the seller has made of it, on its way to the marketplace. */
export function useDraft({mode, id, ...visit}: DraftVisit) {
  const cards = useLoadOnce(fetchMetaData, mode);
  const schema = useLoadOnce(fetchDraftSchema, mode, id);
  // An empty answer is none.
  const data = schema.data || null;
  const hasCards = !!cards.data?.cards?.length;
  const isMissing = !hasCards || !data;
  const [kept] = useState(() => unsavedChanges.of(id));
  const form = useDraftForm(data, kept?.answers);
  const images = useImages(data, kept?.images);
  const isLocked = !!data && isWithQC(data);
  const {answers} = form;
  const {changes} = images;
  const [saved, setSaved] = useState<DraftChanges>();
  const isSaved = saved?.answers === answers && saved.images === changes;
  // What the seller can't see is kept for the next visit, and no question on the way out.
  const isChanged = !isMissing && !isLocked && !isSaved && (form.isChanged || !!changes);
  useEffect(() => {
    if (isChanged) unsavedChanges.keep(id, {answers, images: changes});
  }, [id, isChanged, answers, changes]);
  // Each drops its answer once the seller has left, and nothing follows from it.
  const [saving, {submit}] = useRequest(submitDraft);
  const [, {fetch: fetchNewest}] = useRequest(fetchDraftSchema);
  const [, {submit: send}] = useRequest(sendToQC);

  const product = {brand: data?.brand ?? visit.brand, osn: data?.osn ?? visit.osn};
  /** With all that was typed by then, also while an answer was on its way. */
  const payload = useLatest((server_data: DraftPayload['server_data']): DraftPayload => ({
    ignore_warnings: false,
    single_attribute_update: false,
    server_data,
    attributes_response: [...form.responses(), ...(images.response ? [images.response] : [])],
  }));

  const tell = (text: string) => snackbar.show({text, variant: 'negative'});
  /** The fields then say what the server has against them. */
  const fail = async (text: string) => {
    tell(text);
    await schema.reload();
    return false;
  };

  const discard = () => unsavedChanges.forget(id, unsavedChanges.of(id));

  /**
   * Resolves to whether the server has the draft without errors. Whoever leaves may do so with errors, and
   * with changes that stay on the phone.
   */
  const save = async (isLeaving = false) => {
    if (!data) return false;
    const sent = unsavedChanges.of(id);
    const reply = await submit(mode, id, payload.current(data.server_data), product, sent);
    if (reply.error === 'CANCELLED') return false;
    if (reply.error?.isLost) {
      tell(NO_ANSWER);
      return isLeaving;
    }
    if (reply.error) return fail(reply.error.message || SOMETHING_WRONG);
    unsavedChanges.forget(id, sent);
    setSaved(sent);
    return isLeaving || !hasErrors(reply.data) || fail(CHECK_ERRORS);
  };

  const saveDraft = async () => {
    if (!(await save())) return;
    snackbar.show({text: 'Changes Saved Successfully', variant: 'positive'});
    await schema.reload();
  };

  /** Resolves to whether the quality check has begun. */
  const saveAndSend = async () => {
    if (!data || !(await save())) return false;
    // The save has made a new version, and only the newest is taken.
    const newest = await fetchNewest(mode, id);
    if (newest.error === 'CANCELLED') return false;
    if (newest.error) return fail(failureText(newest.error, SOMETHING_WRONG));
    const version = String(newest.data.server_data?.version);
    const server_data = {...data.server_data, version};
    const {error} = await send(mode, id, payload.current(server_data), product);
    if (error === 'CANCELLED') return false;
    if (error)
      return fail(hasClientErrors(error) ? CHECK_ERRORS : error.message || SOMETHING_WRONG);
    // From now on it is locked.
    discard();
    schema.setData({...data, draft_state: 'QC_IN_PROGRESS'});
    return true;
  };
  const {busy, run} = useAction(async (isForQC: boolean) =>
    isForQC ? saveAndSend() : saveDraft(),
  );

  const sku = form.fields.find(({key}) => key === 'sku_id');
  return {
    request: {
      loading: cards.loading || schema.loading,
      error: cards.error ?? schema.error ?? isMissing,
      data: isMissing ? null : data,
      /** Asks for no more than what is missing. */
      reload: () => Promise.all([!hasCards && cards.reload(), !data && schema.reload()]),
    },
    tabs: sortByOrder(cards.data?.cards).map(({key, value}) => {
      const own: Pick<ImageField, 'key' | 'errors'>[] = data?.attributes?.[key] ?? [];
      return {
        key,
        title: value,
        errorCount: own.filter(({errors}) => errors?.length).length,
        fields: form.fields.filter(field => own.some(one => one.key === field.key)),
      };
    }),
    form,
    images,
    isLocked,
    isChanged,
    /** What is wrong with the draft as a whole. A new one has no errors, only fields to fill in. */
    globalErrors: !data || String(data.server_data?.version) === '1' ? [] : errorsOf(data),
    /** The product in short. */
    summary: {
      vertical: visit.vertical ?? data?.server_data?.vertical ?? undefined,
      brand: product.brand,
      skuId: sku && firstText(form.valuesOf(sku)),
      imageUrl: images.slots.find(({image_value}) => image_value)?.image_value ?? undefined,
    },
    save,
    discard,
    isBusy: busy || saving.loading,
    saveDraft: () => void run(false),
    sendToQC: () => run(true),
  };
}

export type Draft = ReturnType<typeof useDraft>;
