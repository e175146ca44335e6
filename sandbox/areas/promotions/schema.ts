/** The part of the GraphQL schema about offers. */
export const schema = /* GraphQL */ `
  extend type Query {
    promotions_getPromotionsTags(context: String): PromotionsTags
    promotions_getPromotionsCount(data: [PromotionsCountItemArgs]): PromotionsCounts
    promotions_getPromotionsListV2(
      viewType: String
      pageNo: Int
      offset: Int
      onlyRecommended: Boolean
      excludePrebookOffers: Boolean
      includeOfferTemplates: Boolean
      tagName: String
      uiEventFilters: [String]
      categories: [String]
    ): PromotionsList
    promotions_getPromotionsConfig(bucket: String): PromotionsConfig
    promotions_getPromotionsConfigV2(bucket: String): PromotionsConfigV2
    promotions_getPromotionsCohorts: PromotionsCohorts
    promotions_getPromotionsDetailsV2(offerPgId: String): PromotionsOffer
    promotions_getPromtionsTnC(offerPgId: String): PromotionsTerms
  }
  extend type Mutation {
    promotions_optOutPromotions(offerPgId: String): Boolean
  }

  type PromotionsTags {
    promotionTags: [PromotionsTag!]
  }
  type PromotionsTag {
    tag_name: String!
    priority: Int
    count: Int
  }
  input PromotionsCountItemArgs {
    name: String
    viewType: String
  }
  type PromotionsCounts {
    promotionCounts: [PromotionsCount!]
  }
  type PromotionsCount {
    key: String!
    count: Int
  }

  type PromotionsList {
    hasMore: Boolean
    list: [PromotionsOffer!]
  }
  "Times are milliseconds since 1970, more than an Int holds."
  type PromotionsOffer {
    offerId: String!
    sellerOfferTitle: String
    offerDescription: String
    discountType: String
    offerStatus: String
    participationStatus: String
    participationReason: String
    pauseStartTime: Float
    pauseEndTime: Float
    startDate: Float
    endDate: Float
    burnShare: Float
    offerClassification: String
    managedListing: PromotionsManagedListing
    valueToBuyer: PromotionsValue
    promotionLabel: String
    optedOutTime: Float
    entityType: String
    isLongTermOffer: Boolean
    isFixed: Boolean
    relativeStartTime: Float
    relativeEndTime: Float
    listingCount: Int
    forbiddenActions: [String!]
    isReOptinEligible: Boolean
    templateOfferId: String
    offerTitle: String
    channelConstraint: PromotionsChannelConstraint
    attachContext: PromotionsAttachContext
  }
  type PromotionsManagedListing {
    type: String
    fileStatus: PromotionsFileStatus
  }
  type PromotionsFileStatus {
    validateStatus: String
    updateStatus: String
  }
  type PromotionsValue {
    hurdleOn: String
    tiers: [PromotionsTier!]
  }
  type PromotionsTier {
    hurdle: PromotionsHurdle
    giveAway: PromotionsGiveAway
  }
  type PromotionsHurdle {
    displayName: String
    hurdleType: String
    max: Float
    min: Float
    absoluteValue: Float
  }
  type PromotionsGiveAway {
    giveAwayDataType: String
    percentage: Float
    discountAmount: Float
    finalPrice: Float
    amount: Float
    numberOfUnits: Int
    finalCashPrice: Float
  }
  type PromotionsChannelConstraint {
    channel: PromotionsChannel
  }
  type PromotionsChannel {
    channelType: String
    description: String
    includes: [PromotionsChannelRule!]
    excludes: [PromotionsChannelRule!]
  }
  type PromotionsChannelRule {
    key: String
    values: [String!]
  }
  type PromotionsAttachContext {
    productGroups: [PromotionsProductGroup!]
  }
  type PromotionsProductGroup {
    id: ID
  }

  type PromotionsConfig {
    promotionLabelConfig: [PromotionsLabel!]
  }
  type PromotionsLabel {
    promotionLabel: String!
    cardImageUrl: String
    imageAlt: String
    detailsImageUrl: String
    primaryText: String
    secondaryText: String
    tertiaryText: String
  }
  type PromotionsConfigV2 {
    promotionConfig: PromotionsWidgets
  }
  type PromotionsWidgets {
    offerWidgetConfig: PromotionsOfferWidget
  }
  type PromotionsOfferWidget {
    events: [PromotionsSale!]
    cohortOffers: JSON
  }
  "Times are seconds since 1970."
  type PromotionsSale {
    img: String
    ctaAction: String
    ctaLabel: String
    saleStartTime: Int
    saleEndTime: Int
  }
  type PromotionsCohorts {
    promotionCohorts: [String!]
  }
  type PromotionsTerms {
    id: ID
    tnc: String
  }
`;
