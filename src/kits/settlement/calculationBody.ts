import {PAYMENT_TYPE_DETAILS, type PaymentType} from './commission';
import {type AttributeData, type CalculationBody, type CommissionAttributes} from './requests';

/** The listing as it stands. The server knows attributes without `server_data` by itself. */
export const getReqObjectFromAttributes = ({
  attributes,
  server_data,
}: CommissionAttributes): CalculationBody => ({
  attributes_response: (attributes ?? [])
    .filter(attribute => attribute.server_data)
    .map(({key, server_data, default_value}) => ({key, server_data, data: default_value})),
  ignore_warnings: false,
  server_data,
});

/** Lays values over those of the listing; of several for one attribute the last counts. */
export const changeAttrData = (
  {attributes_response, ...body}: CalculationBody,
  changes: AttributeData[],
): CalculationBody => ({
  ...body,
  attributes_response: attributes_response.map(attribute => {
    const change = changes.findLast(({key}) => key === attribute.key);
    return change ? {...attribute, data: change.data} : attribute;
  }),
});

export const changePaymentType = (body: CalculationBody, type: PaymentType) =>
  changeAttrData(body, [{key: 'payment_type', data: [{value: PAYMENT_TYPE_DETAILS[type].key}]}]);
