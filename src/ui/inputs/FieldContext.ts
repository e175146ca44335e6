import {createContext, useContext} from 'react';

/** What stands around a control: the label over it, and what is wrong with its value. */
export const FieldContext = createContext<{label?: string; error?: string}>({});

/** A text box without a name of its own goes by its field's. */
export const useFieldName = () => useContext(FieldContext).label;

/** What is wrong, for a screen reader on the control: phones read a hint out, browsers know the state. */
export function useFieldError() {
  const {error} = useContext(FieldContext);
  return {accessibilityHint: error || undefined, 'aria-invalid': !!error};
}
