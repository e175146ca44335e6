export const openPhoneSettings = jest.fn(async () => {});
