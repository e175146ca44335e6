export interface ServerRule {
  key: string;
  value?: number | null;
  /** The characters that count as special. */
  allowed_values?: string[] | null;
}

type FullRule = ServerRule & {value: number};

/** A rule as the seller reads it. */
export interface ValidationRule {
  message: string;
  valid: boolean;
}

interface RuleKind {
  message: (rule: FullRule) => string;
  isMet: (password: string, rule: FullRule) => boolean;
}

const atLeast =
  (isCounted: (character: string, rule: FullRule) => boolean): RuleKind['isMet'] =>
  (password, rule) =>
    [...password].filter(character => isCounted(character, rule)).length >= rule.value;

const minLength: RuleKind['isMet'] = (password, {value}) => password.length >= value;

const kinds: Record<string, RuleKind> = {
  min_char: {message: ({value}) => `Minimum ${value} characters`, isMet: minLength},
  max_char: {
    message: ({value}) => `Maximum ${value} characters`,
    isMet: (password, {value}) => password.length <= value,
  },
  min_lowercase: {
    message: ({value}) => `Atleast ${value} lowercase`,
    isMet: atLeast(character => /[a-z]/.test(character)),
  },
  min_uppercase: {
    message: ({value}) => `Atleast ${value} uppercase`,
    isMet: atLeast(character => /[A-Z]/.test(character)),
  },
  min_digit: {
    message: ({value}) => `Atleast ${value} digit`,
    isMet: atLeast(character => /[0-9]/.test(character)),
  },
  min_special_char: {
    message: ({value, allowed_values}) =>
      `Atleast ${value} special character` +
      (allowed_values?.length ? ` such as ${allowed_values.join('')}characters` : ''),
    isMet: atLeast((character, {allowed_values}) => !!allowed_values?.includes(character)),
  },
};

const unknownKind: RuleKind = {message: () => '', isMet: minLength};

/** One without a number asks for nothing, and would never be met. */
const isFull = (rule: ServerRule): rule is FullRule => rule.value != null;

/** The server's rules as a checklist. Nothing is ticked before the seller has typed. */
export const checkPassword = (password: string, rules: ServerRule[]): ValidationRule[] =>
  rules.filter(isFull).map(rule => {
    const {message, isMet} = kinds[rule.key] ?? unknownKind;
    return {message: message(rule), valid: password !== '' && isMet(password, rule)};
  });
