// Written by `npm run codegen` from the schema in sandbox/.

export type AnswerMappingInputType = {
  questionId?: string | null;
  optionIds?: Array<string | null> | null;
  text?: string | null;
};

export type ClaimAttachment = {
  path?: string | null;
  name?: string | null;
};

export type GetOpportunityImpactBody = {
  filters?: Array<OpportunityFilter | null> | null;
};

export type InsightFilterInput = {
  filter_type: string;
  field_name: string;
  values?: string[] | null;
  from?: string | null;
  to?: string | null;
};

export type InsightGroup = {
  grouping_name: string;
  field_name: string;
  sort_order?: string | null;
  group_type?: string | null;
  child?: InsightGroup | null;
  sub_aggs?: InsightGroup[] | null;
};

export type InsightMeta = {
  action?: string | null;
  reason?: string | null;
  insight_sub_types?: InsightUpdateGroup[] | null;
  insight_super_types?: InsightUpdateGroup[] | null;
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
  filter_by?: InsightFilterInput[] | null;
  group_by?: InsightGroup[] | null;
  order_by?: InsightOrder[] | null;
};

export type InsightUpdateChange = {
  action?: string | null;
  granular_key?: string | null;
  granular_value?: string | null;
  actionable_key_name?: string | null;
  actionable_key_value?: string | null;
  metaDataString?: string | null;
};

export type InsightUpdateChoice = {
  insight_id?: string | null;
  insight_sub_type?: string | null;
  attributes?: InsightUpdateChange[] | null;
};

export type InsightUpdateGroup = {
  type?: string | null;
  data?: InsightUpdateChoice[] | null;
};

export type Invoice = {
  items: InvoiceItem[];
};

export type InvoiceItem = {
  quantity?: number | null;
  order_item_id: string;
};

export type MazzorDerivedMetric = {
  metric_name?: string | null;
  metric_field?: string | null;
  operator?: string | null;
  value?: number | null;
  derived_metrics?: MazzorDerivedMetric[] | null;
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
  page_number?: number | null;
  page_size?: number | null;
};

export type MazzorSearchArgs = {
  view_name: string;
  metrics: MazzorMetric[];
  derived_metrics?: MazzorDerivedMetric[] | null;
  sort?: Array<string | null> | null;
  aggregate_by?: string | null;
  interval: string;
  pagination?: MazzorPage | null;
  pivot?: Array<string | null> | null;
  filters: MazzorFilter;
};

export type OpportunityFilter = {
  filter_type?: string | null;
  field_name?: string | null;
  values?: Array<string | null> | null;
};

export type OptionalInputParams = {
  listing_id: string;
  selling_price?: number | null;
  settlement_value?: number | null;
  type?: string | null;
  partner_context?: string | null;
};

export type OrderFilter = {
  return_substatus?: Array<string | null> | null;
};

export type OrderSortByDateArgs = {
  field?: string | null;
  order?: string | null;
};

export type OtcComplianceItem = {
  order_item_id: string;
  otc_compliance_values: OtcComplianceValues;
};

export type OtcComplianceValues = {
  batch_number: string;
  manufacturer_name: string;
  expiry_date?: string | null;
  quantity: number;
};

export type OutForDelivery = {
  from_date?: string | null;
  to_date?: string | null;
};

export type PackageSizeInput = {
  length?: number | null;
  breadth?: number | null;
  height?: number | null;
  weight?: number | null;
};

export type PackedSize = {
  length: number;
  breadth: number;
  height: number;
  weight: number;
  external_sub_shipment_id: string;
};

export type PaginationArgs = {
  starting_page?: string | null;
  page_size?: string | null;
};

export type PromotionsCountItemArgs = {
  name?: string | null;
  viewType?: string | null;
};

export type QuestionnaireStatusArgsType = {
  questionId?: number | null;
  status?: string | null;
};

export type SearchFilter = {
  internal_state?: string | null;
  listing_tier?: string | null;
};

export type SelectionFilterInput = {
  field_name: string;
  filter_type: string;
  values: string[];
};

export type SelectionSortInput = {
  field_name: string;
  order: string;
};

export type SelltementCalculatorArgsItem = {
  selling_price: number;
  isSurelane?: boolean | null;
  payment_type?: string | null;
  drop_shipped?: boolean | null;
  shipping_charge_local?: number | null;
  shipping_charge_zonal?: number | null;
  shipping_charge_national?: number | null;
  hsn?: string | null;
  service_profile?: string | null;
  weight?: number | null;
  height?: number | null;
  breadth?: number | null;
  length?: number | null;
  group_name?: string | null;
  vertical?: string | null;
  zorbel_tier?: string | null;
  osn?: string | null;
  date?: string | null;
  packages?: SettlementPackage[] | null;
};

export type SerializedItem = {
  order_item_id: string;
  serial_numbers: string[];
};

export type SettlementPackage = {
  length?: number | null;
  breadth?: number | null;
  height?: number | null;
  weight?: number | null;
};

export type Shipment = {
  id: string;
  dimensions: PackedSize[];
  ignore_warning: boolean;
  invoice: Invoice;
  otc_compliance_items: OtcComplianceItem[];
  serialized_items: SerializedItem[];
};

export type TvgClaimFilter = {
  status?: string | null;
};

export type TvgClaimPagination = {
  starting_page?: number | null;
  page_size?: number | null;
};

export type UpdateAttachment = {
  fileName?: string | null;
  fileUploadUrl?: string | null;
};

export type UpdateThread = {
  text?: string | null;
  createdBy?: string | null;
  contentType?: string | null;
};

export type VellocSubShipment = {
  external_sub_shipment_id?: string | null;
  dimensions?: PackageSizeInput | null;
};

export type VellocValidationShipments = {
  external_shipment_id?: string | null;
  sub_shipments?: Array<VellocSubShipment | null> | null;
};
