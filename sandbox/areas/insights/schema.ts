export const schema = /* GraphQL */ `
  extend type Query {
    metrics_insightSearch(
      viewId: String
      searchFilters: InsightSearchInput
      pagination: InsightPaginationInput
      insightType: String
      documentName: String
    ): InsightPage
    metrics_insightCount(viewId: String, searchFilters: InsightSearchInput): [InsightCount!]
    metrics_fetchPriceRecoConfig: InsightPriceConfig
  }
  input InsightSearchInput {
    filter_by: [InsightFilterInput!]
    group_by: [InsightGroup!]
    order_by: [InsightOrder!]
  }
  input InsightFilterInput {
    filter_type: String!
    field_name: String!
    values: [String!]
    from: String
    to: String
  }
  input InsightGroup {
    grouping_name: String!
    field_name: String!
    sort_order: String
    group_type: String
    child: InsightGroup
    sub_aggs: [InsightGroup!]
  }
  input InsightOrder {
    field_name: String!
    order: String!
  }
  input InsightPaginationInput {
    page_number: Int!
    page_size: Int!
  }
  type InsightCount {
    insight_type: String!
    insight_label: String!
    count: Int!
  }
  type InsightPage {
    insights_list: [Insight!]
    total_insights: Int
    aggregations: [InsightAggregation!]
    meta_data: [InsightChoices!]
  }
  type InsightAggregation {
    aggregation_name: String
    value: Float
    buckets: [InsightBucket!]
  }
  type InsightBucket {
    key: String!
    label: String
    aggregation_count: String!
    sub_aggregation_name: String
    value: Float
    buckets: [InsightBucket!]
  }
  type InsightChoices {
    key: String!
    label: String!
    value: [String!]
  }
  type Insight {
    id: ID!
    entity_id: ID!
    insight_super_type: String
    insight_super_type_label: String
    insight_sub_type: String
    product_attributes: InsightProduct
    enriched_attributes: InsightListing
    insight_attributes: InsightFigures
    impact_attributes: InsightImpact
    misc_attributes: InsightMisc
    average_settlement_calc_attributes(zorbel_tier: String): InsightSettlement
  }
  type InsightProduct {
    entityViews: [InsightEntityView!]
  }
  type InsightEntityView {
    view: InsightProductView
  }
  type InsightProductView {
    product_id: String
    clean_title: String
    image_url: [InsightPicture!]
  }
  type InsightPicture {
    dimension: String
    url: String
  }
  type InsightListing {
    brand: String
    category: String
    vertical: String
    service_profile: String
    listing_id: String
    product_id: String
    sku_id: String
    title: String
    orvanta_selling_price: Float
    mrp: Float
    stock: Int
    recommended_stock: Int
    units_sale_of_product: Int
    doh: Float
  }
  type InsightFigures {
    sku_id: String
    orvanta_selling_price: Float
    stock: Int
    recommended_osp: Float
    value_tags: [String!]
    clicks: Int
    ppv: Int
    impressions: Int
    listing_drr: Float
    units_7_days: Int
    potential_loss: Float
    group_id: String
    reco_osp_from: String
    reco_osp_to: String
  }
  type InsightImpact {
    incremental_wrr: Float
    potentialImpact: Float
  }
  type InsightMisc {
    surelane: Boolean
    seller_tier: String
    dropship: Boolean
    hsn: String
    local_shipping_fee: Float
    zonal_shipping_fee: Float
    national_shipping_fee: Float
    packages: [InsightPackage!]
  }
  type InsightPackage {
    weight: Float
    dimensions: InsightDimensions
  }
  type InsightDimensions {
    length: Float
    breadth: Float
    height: Float
  }
  type InsightSettlement {
    settlement_value: Float
    selling_price: Float
    hierarchy_message: String
    zone_level_splits: [InsightSettlementSplit!]
  }
  type InsightSettlementSplit {
    fulfilment_type: String
    fulfilment_message: String
    order_share: Float
    local: InsightZone
    zonal: InsightZone
    national: InsightZone
  }
  type InsightZone {
    settlement_value: Float
    split_percentage: Float
  }
  type InsightPriceConfig {
    valueTagsMeta: InsightValueTags
  }
  type InsightValueTags {
    valueTagsDisplayInfo: [InsightValueTag!]
  }
  type InsightValueTag {
    tagKey: String!
    displayName: String!
    isEventTag: Boolean
    valueTagIcon: String
    valueTagIconFallback: String
    ovAppImageUrl: String
    goodnessTexts: [InsightGoodness!]
    howToGetInfo: [String!]
  }
  type InsightGoodness {
    icon: String
    text: String
  }
`;
