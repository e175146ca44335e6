/** The steps of the login, each with the one that its back button leads to. */
export const previousStep = {
  enter_account_name: undefined,
  enter_password: 'enter_account_name',
  enter_otp: 'enter_password',
  password_not_set: 'enter_account_name',
  forgot_password: 'enter_account_name',
} as const;

export type LoginStep = keyof typeof previousStep;

/** The step that a link or another screen asks for. */
export const requestedStep = (tab?: string): LoginStep =>
  tab && Object.hasOwn(previousStep, tab) ? (tab as LoginStep) : 'enter_account_name';
