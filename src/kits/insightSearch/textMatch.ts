/** Keeps what has one of the values in the field. */
export const textMatch = (field_name: string, ...values: string[]) => ({
  filter_type: 'TEXT_MATCH',
  field_name,
  values,
});
