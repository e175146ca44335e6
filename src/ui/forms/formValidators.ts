interface Verdict {
  isValid: boolean;
  /** Empty when valid. */
  errMsg: string;
}

/** The server sends bounds as numbers or as text. */
export type Bound = number | string | null;

const verdict = (isValid: boolean, errMsg: string): Verdict => ({
  isValid,
  errMsg: isValid ? '' : errMsg,
});

const isBlank = (value: string) => !value.trim();
const isNumber = (value: string) => !Number.isNaN(Number(value));

/** An upper bound of 0 is the server's "none"; a lower bound of 0 is meant. */
const lowerBound = (min?: Bound) => (min == null || min === '' ? -Infinity : min);
const upperBound = (max?: Bound) => (Number(max) ? max! : Infinity);

/** Each takes the text of a field; a blank text passes. */
export const formValidators = {
  isInteger: (value: string, message = 'Please enter a valid number. Decimals not allowed') =>
    verdict(isNumber(value) && !value.includes('.'), message),

  isDecimal: (value: string, message = 'Please enter between 1 to any positive number.') =>
    verdict(isBlank(value) || /^\+?(\d+\.?\d*|\.\d+)$/.test(value), message),

  isValueInRange(value: string, min?: Bound, max?: Bound, message?: string) {
    const [lower, upper] = [lowerBound(min), upperBound(max)];
    const number = parseFloat(value);
    return verdict(
      isBlank(value) || !isNumber(value) || (number >= Number(lower) && number <= Number(upper)),
      message ?? `Please enter between ${lower} and ${upper}.`,
    );
  },
};
