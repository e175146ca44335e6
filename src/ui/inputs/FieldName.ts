import {createContext, useContext} from 'react';

/** The label over a field, which is also what a screen reader calls the text box in it. */
export const FieldName = createContext<string | undefined>(undefined);

export const useFieldName = () => useContext(FieldName);
