const damage = ['Damaged', 'Used', 'Dirty or stained'];

/** What can be wrong with what came back, by the part of the order. */
export const issueTypes = {
  Main_Product: [...damage, 'Another product than sent', 'Parts missing', 'Empty parcel'],
  Combo_product: [...damage, 'One of the products missing'],
  Packaging: ['Brand box missing', 'Brand box damaged'],
  Accessory: ['Accessory missing', 'Accessory damaged'],
  Freebie: ['Freebie missing', 'Freebie damaged'],
};

export const productTypes = ['Main Product', 'Combo product', 'Packaging', 'Accessory', 'Freebie'];

export const claimConfig = {
  shippingLabelText: {
    default:
      'The photo must show Tracking ID, Order ID and address on the label of the return. Claims without it are not approved.',
  },
  photoProofText: {
    default:
      'The photos must show from the right angles what is damaged, and how badly. Claims without them are not approved.',
  },
  maxReturnApprovedDays: 135,
  maxReturnDeliveredDays: 135,
  showFairUsagePolicyCount: 5,
  termsAndConditionsTexts: [
    'The claim is true to the best of my knowledge and belief.',
    'The marketplace may act on unethical practices.',
  ],
  tvgNotEligibleLink: '/index.html?#dashboard/assistance/node/TVG_CLAIMS',
};
