import {filesIn, type IssueValues} from '@/kits/issueForm';
import {type ReturnLine} from '../shared/requests.types';
import {descriptionField, issueTypeField, productTypeField, uploadFields} from './fields';
import {type NewClaim} from './requests';

/** What is sent. */
export function newClaim(
  {order_id, order_item_id, return_id}: ReturnLine,
  values: Partial<IssueValues>,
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
      filesIn(values, name).map(({file, response}) => ({path: response?.url, name: file.name})),
    ),
  };
}
