import {type IssueFormField} from '@/kits/issueForm';

const chosen: Omit<IssueFormField, 'name'> = {
  type: 'SINGLE_SELECT_DROP_DOWN',
  required: true,
  visible: true,
};

const uploaded: Omit<IssueFormField, 'name'> = {type: 'DOCUMENT_UPLOAD', visible: true};

export const productTypeField: IssueFormField = {
  ...chosen,
  name: 'TVG_PRODUCT_TYPE',
  displayName: 'Type of product having issue',
};

export const issueTypeField: IssueFormField = {
  ...chosen,
  name: 'TVG_PRODUCT_ISSUE_TYPE',
  displayName: 'Type of issue with product',
};

const shippingLabelField: IssueFormField = {
  ...uploaded,
  name: 'shippingLabel',
  displayName: 'Upload Image proof of Shipping Label',
  minItems: 1,
};

const photoProofField: IssueFormField = {
  ...uploaded,
  name: 'photoProof',
  displayName: 'Upload proof for claim verification',
  description:
    'Provide images of the product from multiple angles (top, side, front and back), the area of damage and primary packaging as applicable.',
  minItems: 2,
};

export const descriptionField: IssueFormField = {
  name: 'content',
  type: 'MULTI_TEXT',
  displayName: 'Detailed description of the issue',
  description: ' Describe your reason for claiming TVG in detail.',
  promptText:
    'Please provide your issue with relevant details and provide as much information as possible.',
  required: true,
  visible: true,
  maxLength: 1000,
};

/** The claim names its files in this order. */
export const uploadFields = [shippingLabelField, photoProofField];

export const claimFields = [productTypeField, issueTypeField, ...uploadFields, descriptionField];
