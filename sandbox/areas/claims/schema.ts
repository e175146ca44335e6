/** The part of the GraphQL schema about claims for what came back. */
export const schema = /* GraphQL */ `
  extend type Query {
    getTvgConfig: ClaimsConfig
    getClaimCounts: ClaimsCounts
    payments_getRiskProfileData: ClaimsRiskProfile
    getTvgClaims(filter: TvgClaimFilter, pagination: TvgClaimPagination!): ClaimsPage
    getOrderSearch(searchBy: String, query: String): ClaimsReturnPage
    getOrdersByFilter(
      filter: OrderFilter
      pagination: PaginationArgs
      sort_by: OrderSortByDateArgs
    ): ClaimsReturnPage
    getProductTypes: ClaimsProductTypes
    getIssueTypes(productType: String!): ClaimsIssueTypes
    getClaimDetails(claim_id: String!): ClaimsClaimDetails
    getClaimConversation(incident_id: String!, parent_incident_id: String): ClaimsConversation
  }
  extend type Mutation {
    createClaim(
      order_id: String!
      order_item_id: String!
      return_id: String!
      product_type: String
      issue_type: String
      shipment_expectation: String
      description: String
      attachments: [ClaimAttachment]
    ): Boolean
    updateTvgClaimConversation(
      incident_id: String!
      thread: UpdateThread!
      attachments: [UpdateAttachment!]!
    ): ClaimsReplyResult
  }

  type ClaimsConfig {
    photoProofImageLinks: ClaimsLinks
    shippingLabelImageLinks: ClaimsLinks
    shippingLabelText: ClaimsText
    photoProofText: ClaimsText
    photoGuideLineURL: String
    maxReturnApprovedDays: Int
    maxReturnDeliveredDays: Int
    showFairUsagePolicyCount: Int
    termsAndConditionsTexts: [String!]
    tvgNotEligibleLink: String
  }
  type ClaimsLinks {
    default: [ClaimsLink!]
  }
  type ClaimsLink {
    type: String
    url: String
  }
  type ClaimsText {
    default: String
  }

  type ClaimsCounts {
    seller_claims: ClaimsSellerCounts
    auto_processed_claims: [ClaimsSourceCount!]
  }
  type ClaimsSellerCounts {
    total: Int
    state_counts: [ClaimsStateCount!]
  }
  type ClaimsStateCount {
    state: String!
    count: Int
  }
  type ClaimsSourceCount {
    source: String!
    count: Int
  }
  type ClaimsRiskProfile {
    risk_profile: String
    reason: String
    date: String
    mitigating_actions: JSON
  }

  input TvgClaimFilter {
    status: String
  }
  input TvgClaimPagination {
    starting_page: Int
    page_size: Int
  }
  type ClaimsPage {
    has_more: Boolean
    claims: [ClaimsClaim!]
  }
  type ClaimsClaim {
    claim_id: String!
    status: String
    claim_type: String
    approved_amount: Float
    order_id: String
    order_item_id: String
    warehouse_code: String
    sku: String
    product_image: String
    product_price: Float
    product_details: String
    return_type: String
    return_id: String
    incident_id: String
    created_at: String
    updated_at: String
  }
  type ClaimsClaimDetails {
    claim_id: String!
    created_at: String
    claim_history: [ClaimsHistoryStep!]
    claim_amount: Float
    unit_price: Float
    sku: String
    product_image: String
    tns_rejected: Boolean
    return_type: String
    reopen: Boolean
    status: String
    reopen_reason: String
    parent_incident_ids: [String!]
    product_details: String
    updated_at: String
    incident_id: String
    order_id: String
    order_item_id: String
    return_id: String
  }
  type ClaimsHistoryStep {
    status: String
    updated_at: String
  }

  input OrderFilter {
    return_substatus: [String]
  }
  "Numbers are sent as texts."
  input PaginationArgs {
    starting_page: String
    page_size: String
  }
  input OrderSortByDateArgs {
    field: String
    order: String
  }
  type ClaimsReturnPage {
    has_more: Boolean
    next_page: String
    return_item_list: [ClaimsReturnLine!]
  }
  type ClaimsReturnLine {
    sku: String
    title: String
    order_item_id: String!
    order_id: String
    quantity: Int
    completed_date: String
    warehouse_code: String
    claim_type: String
    shipment_expectation: String
    auto_payout: Boolean
    seller_id: String
    old_claim: Boolean
    return_id: String
    status: String
    type: String
    reason: String
    total_price: Float
    product_image: String
    claim_eligible: Boolean
    claim_eligible_reason: String
    claim_details: ClaimsLineClaim
  }
  type ClaimsLineClaim {
    claim_id: String
    incident_id: String
    claim_amount: Float
    claim_status: String
    claim_status_reason: String
  }

  type ClaimsProductTypes {
    product_type: [String!]
  }
  type ClaimsIssueTypes {
    Main_Product: [String!]
    Combo_product: [String!]
    Packaging: [String!]
    Accessory: [String!]
    Freebie: [String!]
  }
  input ClaimAttachment {
    path: String
    name: String
  }

  type ClaimsConversation {
    parentThread: ClaimsIncident
    incidentThread: ClaimsIncident
  }
  type ClaimsIncident {
    referenceNumber: String!
    createdDate: String
    lastUpdatedDate: String
    resolvedDate: String
    displayStatus: String
    additionalFields: [ClaimsIncidentField!]
    attachments: [ClaimsIncidentFile!]
    threads: [ClaimsMessage!]
    actionsAllowed: ClaimsIncidentActions
  }
  type ClaimsIncidentField {
    name: String
    value: String
  }
  type ClaimsIncidentFile {
    id: String!
    fileName: String
    createdDate: String
    size: Int
    updatedDate: String
  }
  type ClaimsMessage {
    id: String
    text: String
    createdBy: String
    contentType: String
    createdDate: String
  }
  type ClaimsIncidentActions {
    REOPEN: Boolean
    REPLY: Boolean
  }
  input UpdateThread {
    text: String
    createdBy: String
    contentType: String
  }
  input UpdateAttachment {
    fileName: String
    fileUploadUrl: String
  }
  type ClaimsReplyResult {
    status: String
  }
`;
