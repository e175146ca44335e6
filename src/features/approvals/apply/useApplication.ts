import {useState} from 'react';
import {interrupted} from '@/kits/attachments';
import {problemsIn, useServerForm, withoutNulls, type WrittenAnswers} from '@/kits/serverForm';
import {serverWords, useAction, useLoadOnce} from '@/runtime/net';
import {useLatest} from '@/runtime/util';
import {tellFormErrors} from '@/ui/forms';
import {snackbar} from '@/ui/overlays';
import {useKept, useUnsaved} from '@/ui/page';
import {questionRules} from './questionRules';
import {type Application, fetchQuestionnaire, submitApplication} from './requests';
import {targets, tracker} from './targets';
import {type DocumentUpload, useDocuments} from './useDocuments';

interface Wanted {
  vertical?: string;
  /** Without it the application is for the vertical. */
  brand?: string;
  onSubmitted: () => void;
}

/** An application for an approval: its questions, their answers, and the way to the reviewer. */
export function useApplication({vertical, brand, onSubmitted}: Wanted) {
  const questionnaire = useLoadOnce(fetchQuestionnaire, vertical, brand);
  const name = `application/${vertical}/${brand}`;
  const kept = useKept<{form: WrittenAnswers; documents: DocumentUpload[]}>(name);
  const form = useServerForm(questionnaire.data?.questions, questionRules, kept?.form);
  const documents = useDocuments(name, form, kept?.documents);
  const [isFiled, setFiled] = useState(false);
  const isBegun = !!questionnaire.data && (form.isChanged || documents.uploads.length > 0);
  const {send} = useUnsaved({
    name,
    work:
      isBegun && !isFiled
        ? {form: form.written, documents: interrupted(documents.uploads)}
        : undefined,
  });
  const {busy, run} = useAction((application: Application) =>
    send(() => submitApplication({vertical, brand}, application)),
  );
  const approval = `${brand ? 'Brand' : 'Vertical'} approval`;

  const isComplete = () =>
    form.check(
      question => documents.problemsOf(question) ?? problemsIn(question, form.valuesOf(question)),
    );

  const latestSubmit = useLatest(submit);
  async function submit() {
    if (isFiled) return;
    if (!isComplete()) return tellFormErrors();
    tracker.target(targets.SUBMIT).click();
    const result = await run({
      questionnaire_response: form.responses(),
      ignore_warnings: false,
      server_data: withoutNulls(questionnaire.data?.server_data),
    });
    if (result?.error) {
      tracker.target(targets.SUBMIT_FAIL).plain();
      snackbar.show({
        text: serverWords(result.error, `Failed to submit for ${approval}`),
        error: result.error,
        // With what the answers are by then.
        action: {title: 'RETRY', onPress: () => void latestSubmit.current()},
      });
    } else if (result) {
      tracker.target(targets.SUBMIT_SUCCESS).plain();
      snackbar.show({text: `Successfully submitted for ${approval}`, variant: 'positive'});
      setFiled(true);
      onSubmitted();
    }
  }
  return {questionnaire, form, documents, isSubmitting: busy, submit};
}
