import {type IssueValues} from '@/kits/issueForm';
import {type ReturnLine} from '../shared/requests.types';
import {descriptionField, issueTypeField, productTypeField, uploadFields} from './fields';
import {type PaymentsTvgAppCreateClaimMutationVariables as NewClaim} from './requests.types';
import {type ProofUpload} from './useProofs';

/** What is sent, the photos by their fields. */
export function newClaim(
  {order_id, order_item_id, return_id}: ReturnLine,
  values: Partial<IssueValues>,
  uploads: readonly ProofUpload[],
): NewClaim {
  const textOf = ({name}: {name: string}) => values[name] as string | undefined;
  return {
    order_id: order_id ?? '',
    order_item_id,
    return_id: return_id ?? '',
    product_type: textOf(productTypeField),
    issue_type: textOf(issueTypeField),
    shipment_expectation: 'expect',
    description: textOf(descriptionField),
    attachments: uploadFields.flatMap(({name}) =>
      uploads
        .filter(({file}) => file.field === name)
        .map(({file, response}) => ({path: response?.path, name: file.name})),
    ),
  };
}
