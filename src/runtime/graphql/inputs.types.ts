// Written by `npm run codegen` from the schema in sandbox/.

export type AnswerMappingInputType = {
  questionId?: string | number | null | undefined;
  optionIds?: Array<string | number | null | undefined> | null | undefined;
  text?: string | null | undefined;
};

export type ClaimAttachment = {
  path?: string | null | undefined;
  name?: string | null | undefined;
};

export type GetOpportunityImpactBody = {
  filters?: Array<OpportunityFilter | null | undefined> | null | undefined;
};

export type InsightFilterInput = {
  filter_type: string;
  field_name: string;
  values?: Array<string> | null | undefined;
  from?: string | null | undefined;
  to?: string | null | undefined;
};

export type InsightGroup = {
  grouping_name: string;
  field_name: string;
  sort_order?: string | null | undefined;
  group_type?: string | null | undefined;
  child?: InsightGroup | null | undefined;
  sub_aggs?: Array<InsightGroup> | null | undefined;
};

export type InsightMeta = {
  action?: string | null | undefined;
  reason?: string | null | undefined;
  insight_sub_types?: Array<InsightUpdateGroup> | null | undefined;
  insight_super_types?: Array<InsightUpdateGroup> | null | undefined;
};

export type InsightOrder = {
  field_name: string;
  order: string;
};

export type InsightPaginationInput = {
  page_number: number;
  page_size: number;
};

export type InsightSearchInput = {
  filter_by?: Array<InsightFilterInput> | null | undefined;
  group_by?: Array<InsightGroup> | null | undefined;
  order_by?: Array<InsightOrder> | null | undefined;
};

export type InsightUpdateChange = {
  action?: string | null | undefined;
  granular_key?: string | null | undefined;
  granular_value?: string | null | undefined;
  actionable_key_name?: string | null | undefined;
  actionable_key_value?: string | null | undefined;
  metaDataString?: string | null | undefined;
};

export type InsightUpdateChoice = {
  insight_id?: string | null | undefined;
  insight_sub_type?: string | null | undefined;
  attributes?: Array<InsightUpdateChange> | null | undefined;
};

export type InsightUpdateGroup = {
  type?: string | null | undefined;
  data?: Array<InsightUpdateChoice> | null | undefined;
};

export type Invoice = {
  items: Array<InvoiceItem>;
};

export type InvoiceItem = {
  quantity?: number | null | undefined;
  order_item_id: string;
};

export type MazzorDerivedMetric = {
  metric_name?: string | null | undefined;
  metric_field?: string | null | undefined;
  operator?: string | null | undefined;
  value?: number | null | undefined;
  derived_metrics?: Array<MazzorDerivedMetric> | null | undefined;
};

export type MazzorFilter = {
  field_name: string;
  filter_type: string;
  range_from: string;
  range_to: string;
};

export type MazzorMetric = {
  metric_name: string;
  metric_field: string;
  metric_type: string;
};

export type MazzorMinMaxInputs = {
  view_name: string;
  interval: string;
};

export type MazzorPage = {
  page_number?: number | null | undefined;
  page_size?: number | null | undefined;
};

export type MazzorSearchArgs = {
  view_name: string;
  metrics: Array<MazzorMetric>;
  derived_metrics?: Array<MazzorDerivedMetric> | null | undefined;
  sort?: Array<string | null | undefined> | null | undefined;
  aggregate_by?: string | null | undefined;
  interval: string;
  pagination?: MazzorPage | null | undefined;
  pivot?: Array<string | null | undefined> | null | undefined;
  filters: MazzorFilter;
};

export type OpportunityFilter = {
  filter_type?: string | null | undefined;
  field_name?: string | null | undefined;
  values?: Array<string | null | undefined> | null | undefined;
};

export type OptionalInputParams = {
  listing_id: string;
  selling_price?: number | null | undefined;
  settlement_value?: number | null | undefined;
  type?: string | null | undefined;
  partner_context?: string | null | undefined;
};

export type OrderFilter = {
  return_substatus?: Array<string | null | undefined> | null | undefined;
};

export type OrderSortByDateArgs = {
  field?: string | null | undefined;
  order?: string | null | undefined;
};

export type OtcComplianceItem = {
  order_item_id: string;
  otc_compliance_values: OtcComplianceValues;
};

export type OtcComplianceValues = {
  batch_number: string;
  manufacturer_name: string;
  expiry_date?: string | null | undefined;
  quantity: number;
};

export type OutForDelivery = {
  from_date?: string | null | undefined;
  to_date?: string | null | undefined;
};

export type PackageSizeInput = {
  length?: number | null | undefined;
  breadth?: number | null | undefined;
  height?: number | null | undefined;
  weight?: number | null | undefined;
};

export type PackedSize = {
  length: number;
  breadth: number;
  height: number;
  weight: number;
  external_sub_shipment_id: string;
};

export type PaginationArgs = {
  starting_page?: string | null | undefined;
  page_size?: string | null | undefined;
};

export type PromotionsCountItemArgs = {
  name?: string | null | undefined;
  viewType?: string | null | undefined;
};

export type QuestionnaireStatusArgsType = {
  questionId?: number | null | undefined;
  status?: string | null | undefined;
};

export type SearchFilter = {
  internal_state?: string | null | undefined;
  listing_tier?: string | null | undefined;
};

export type SelectionFilterInput = {
  field_name: string;
  filter_type: string;
  values: Array<string>;
};

export type SelectionSortInput = {
  field_name: string;
  order: string;
};

export type SelltementCalculatorArgsItem = {
  selling_price: number;
  isSurelane?: boolean | null | undefined;
  payment_type?: string | null | undefined;
  drop_shipped?: boolean | null | undefined;
  shipping_charge_local?: number | null | undefined;
  shipping_charge_zonal?: number | null | undefined;
  shipping_charge_national?: number | null | undefined;
  hsn?: string | null | undefined;
  service_profile?: string | null | undefined;
  weight?: number | null | undefined;
  height?: number | null | undefined;
  breadth?: number | null | undefined;
  length?: number | null | undefined;
  group_name?: string | null | undefined;
  vertical?: string | null | undefined;
  zorbel_tier?: string | null | undefined;
  osn?: string | null | undefined;
  date?: string | null | undefined;
  packages?: Array<SettlementPackage> | null | undefined;
};

export type SerializedItem = {
  order_item_id: string;
  serial_numbers: Array<string>;
};

export type SettlementPackage = {
  length?: number | null | undefined;
  breadth?: number | null | undefined;
  height?: number | null | undefined;
  weight?: number | null | undefined;
};

export type Shipment = {
  id: string;
  dimensions: Array<PackedSize>;
  ignore_warning: boolean;
  invoice: Invoice;
  otc_compliance_items: Array<OtcComplianceItem>;
  serialized_items: Array<SerializedItem>;
};

export type TvgClaimFilter = {
  status?: string | null | undefined;
};

export type TvgClaimPagination = {
  starting_page?: number | null | undefined;
  page_size?: number | null | undefined;
};

export type UpdateAttachment = {
  fileName?: string | null | undefined;
  fileUploadUrl?: string | null | undefined;
};

export type UpdateThread = {
  text?: string | null | undefined;
  createdBy?: string | null | undefined;
  contentType?: string | null | undefined;
};

export type VellocSubShipment = {
  external_sub_shipment_id?: string | null | undefined;
  dimensions?: PackageSizeInput | null | undefined;
};

export type VellocValidationShipments = {
  external_shipment_id?: string | null | undefined;
  sub_shipments?: Array<VellocSubShipment | null | undefined> | null | undefined;
};
