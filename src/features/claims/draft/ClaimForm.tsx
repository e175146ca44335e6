import {IssueFieldFrame, IssueInput, useIssueForm} from '@/kits/issueForm';
import {withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {Button} from '@/ui/buttons';
import {BackdropLoader, snackbar} from '@/ui/overlays';
import {keyOf} from '../shared/requests';
import {type ReturnLine} from '../shared/requests.types';
import {claimFields, descriptionField, uploadFields} from './fields';
import {newClaim} from './newClaim';
import {IssueTypeField, ProductTypeField} from './OptionField';
import {ProofField} from './ProofField';
import {sendProof} from './proofs';
import {GET_TVG_CONFIG} from './requests';
import {formTargets, formTracker} from './targets';
import {useSubmitClaim} from './useSubmitClaim';

const usualPrompts: Record<string, string> = {
  shippingLabel:
    'The photo must show the Tracking ID, Order ID and shipping address on the shipping label of the returned shipment. A claim without such a photo will not be approved.',
  photoProof:
    'The photos must show, from correct angles, the exact nature and extent of the damage. A claim without such photos will not be approved.',
};

/** What the photos have to show: in the server's words where it has sent some. */
function usePrompts() {
  const [{data}] = useGQLQuery(GET_TVG_CONFIG, {stands: true});
  const {shippingLabelText, photoProofText} = data?.getTvgConfig ?? {};
  const prompts: Record<string, string | null | undefined> = {
    shippingLabel: shippingLabelText?.default,
    photoProof: photoProofText?.default,
  };
  return (name: string) => prompts[name] || usualPrompts[name];
}

interface ClaimFormProps {
  line: ReturnLine;
  openHelp: () => void;
}

/** What is wrong with a return, and the photos that show it. */
function Form({line, openHelp}: ClaimFormProps) {
  const name = `claim/${keyOf(line)}`;
  const form = useIssueForm(claimFields, {name, upload: sendProof});
  const {loading, file} = useSubmitClaim(form.unsaved);
  const promptOf = usePrompts();

  const openKnowMore = () => {
    formTracker.target(formTargets.KNOW_MORE).click();
    openHelp();
  };
  const submit = () => {
    formTracker.target(formTargets.SUBMIT).click();
    if (!form.isValid()) return snackbar.show({text: 'Please correct the fields marked in red.'});
    if (form.isUploading) return snackbar.show({text: 'Your photos are still being uploaded.'});
    void file(newClaim(line, form.values));
  };
  return (
    <>
      <ProductTypeField form={form} />
      <IssueTypeField form={form} />
      {uploadFields.map(field => (
        <ProofField
          key={field.name}
          field={{...field, promptText: promptOf(field.name)}}
          form={form}
          onKnowMore={openKnowMore}
        />
      ))}
      <IssueFieldFrame field={descriptionField}>
        <IssueInput form={form} field={descriptionField} />
      </IssueFieldFrame>
      <Button fullWidth loading={loading} onPress={submit} style={{marginVertical: 12}}>
        Submit
      </Button>
      <BackdropLoader visible={loading} />
    </>
  );
}

export const ClaimForm = withScreenTracking(Form, formTracker);
