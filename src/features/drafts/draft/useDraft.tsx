import isEqual from 'fast-deep-equal';
import {useState} from 'react';
import {firstText, type WrittenAnswers} from '@/kits/serverForm';
import {ownWords, type RequestError, useAction, useLoadOnce, useRequest} from '@/runtime/net';
import {sortByOrder, useLatest} from '@/runtime/util';
import {CHECK_ERRORS} from '@/ui/forms';
import {ask, snackbar} from '@/ui/overlays';
import {useKept, useKeptSince, useUnsaved} from '@/ui/page';
import {type DraftMode, fetchDraftSchema, type ImageField} from '../shared/requests';
import {type DraftChanges, holds} from './changes';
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
import {SaveOrDiscard} from './SaveOrDiscard';
import {targets, tracker} from './targets';
import {useDraftForm} from './useDraftForm';

const SOMETHING_WRONG = 'Something went wrong';
const KEPT = 'Your changes stay on this phone: please save them again.';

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
  const name = `draft/${id}`;
  const kept = useKept<{form: WrittenAnswers; images?: DraftChanges['images']}>(name);
  const form = useDraftForm(data, cards.data?.cards ?? [], kept?.form);
  const images = useImages(data, kept?.images);
  const isLocked = !!data && isWithQC(data);
  const changes: DraftChanges = {answers: form.answers, images: images.changes};
  const [saved, setSaved] = useState<{changes: DraftChanges; before: typeof data}>();
  // Until the draft has come anew, it says nothing of what was saved.
  const isOutdated = !!saved && saved.before === data;
  // What the seller can't see is kept for the next visit, and no question on the way out.
  const isChanged =
    !isMissing &&
    !isLocked &&
    !isEqual(changes, saved?.changes) &&
    (isOutdated || form.isChanged || images.isChanged);
  const unsaved = useUnsaved({
    name,
    work: isChanged ? {form: form.written, images: images.changes} : undefined,
    async ask() {
      const wish = await ask<'save' | 'discard'>(answer => <SaveOrDiscard onAnswer={answer} />);
      if (wish) tracker.target(wish === 'save' ? targets.SAVE_EXIT : targets.DISCARD).click();
      if (wish !== 'save') return wish === 'discard';
      // Whoever leaves, leaves: also with errors, and with changes that the server doesn't have.
      await save({isLeaving: true});
      return 'kept';
    },
  });
  const keptSince = useKeptSince(name, isMissing ? undefined : isChanged);
  // Each drops its answer once the seller has left, and nothing follows from it.
  const [saving, {submit}] = useRequest(submitDraft);
  const [, {fetch: fetchNewest}] = useRequest(fetchDraftSchema);
  const [, {submit: send}] = useRequest(sendToQC);

  const product = {brand: data?.brand ?? visit.brand, osn: data?.osn ?? visit.osn};
  /** With all that was typed by then, also while an answer was on its way. */
  const latest = useLatest({
    changes,
    payload: (server_data: DraftPayload['server_data']): DraftPayload => ({
      ignore_warnings: false,
      single_attribute_update: false,
      server_data,
      attributes_response: [...form.responses(), ...(images.response ? [images.response] : [])],
    }),
  });

  const tell = (text: string, error: RequestError | null = null) => snackbar.show({text, error});
  /** The fields then say what the server has against them. */
  const fail = (text: string, error?: RequestError) => {
    tell(text, error);
    void schema.reload();
    return false;
  };

  /** Resolves to whether the server has the draft without errors. */
  async function save({isLeaving = false} = {}) {
    if (!data) return false;
    const sent = latest.current;
    const {data: reply, error} = await unsaved.send(async () => {
      form.markSent();
      images.markSent();
      const body = sent.payload(data.server_data);
      const answer = await submit(mode, id, body, product, sent.changes);
      if (answer.error || !hasErrors(answer.data)) return answer;
      // What the server finds a fault with it may not have taken.
      const newest = await schema.reload();
      const isTaken = !!newest.data && holds(newest.data, sent.changes);
      return isTaken ? answer : {error: {message: CHECK_ERRORS}};
    });
    if (error === 'CANCELLED') return false;
    if (error) {
      const words = error.isLost ? 'No answer came.' : error.message || SOMETHING_WRONG;
      if (error.isLost || isLeaving) tell(`${words.replace(/[^.]$/, '$&.')} ${KEPT}`, error);
      else fail(words, error);
      return false;
    }
    setSaved({changes: sent.changes, before: data});
    if (!hasErrors(reply)) return true;
    if (!isLeaving) tell(CHECK_ERRORS);
    return false;
  }

  const saveDraft = async () => {
    if (!(await save())) return;
    snackbar.show({text: 'Changes Saved Successfully', variant: 'positive'});
    // Nobody waits for that: what is typed or pressed meanwhile counts.
    void schema.reload();
  };

  /** Resolves to whether the quality check has begun. */
  const saveAndSend = async () => {
    if (!data || !(await save())) return false;
    // The save has made a new version, and only the newest is taken.
    const newest = await fetchNewest(mode, id);
    if (newest.error === 'CANCELLED') return false;
    // Without the error: to ask once more, as comes next, would take its message away.
    if (newest.error) return fail(ownWords(newest.error, SOMETHING_WRONG));
    const version = String(newest.data.server_data?.version);
    const server_data = {...data.server_data, version};
    const {error} = await send(mode, id, latest.current.payload(server_data), product);
    if (error === 'CANCELLED') return false;
    if (error)
      return fail(hasClientErrors(error) ? CHECK_ERRORS : error.message || SOMETHING_WRONG, error);
    // From now on it is locked.
    schema.setData({...data, draft_state: 'QC_IN_PROGRESS'});
    return true;
  };
  const keeping = useAction(saveDraft);
  const checking = useAction(saveAndSend);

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
      const own: Pick<ImageField, 'key' | 'title' | 'errors'>[] = data?.attributes?.[key] ?? [];
      return {
        key,
        title: value,
        errorCount: own.filter(({errors}) => errors?.length).length,
        fields: form.fields.filter(field =>
          own.some(({key, title}) => key === field.key && title === field.title),
        ),
      };
    }),
    form,
    images,
    isLocked,
    isChanged,
    unsent: {
      since: keptSince,
      giveUp() {
        form.reset();
        images.reset();
        // A save without an answer may have changed it since.
        void schema.reload();
      },
    },
    /** What is wrong with the draft as a whole. A new one has no errors, only fields to fill in. */
    globalErrors: !data || String(data.server_data?.version) === '1' ? [] : errorsOf(data),
    /** The product in short. */
    summary: {
      vertical: visit.vertical ?? data?.server_data?.vertical ?? undefined,
      brand: product.brand,
      skuId: sku && firstText(form.valuesOf(sku)),
      imageUrl: images.slots.find(({image_value}) => image_value)?.image_value ?? undefined,
    },
    isBusy: keeping.busy || checking.busy || saving.loading,
    /** What is typed now would go unchecked. */
    isOnItsWay: checking.busy,
    saveDraft: () => void keeping.run(),
    sendToQC: checking.run,
  };
}

export type Draft = ReturnType<typeof useDraft>;
