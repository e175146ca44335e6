// A browser opens its settings for nobody.
export const openPhoneSettings = async (): Promise<void> => {};
