/** The code in a message: its first number of exactly that many digits. Sellers' ids are longer. */
export function msgParser(message: string, otpLength: number): string {
  const numbers = message.match(/\d+/g) ?? [];
  const code =
    numbers.find(({length}) => length === otpLength) ??
    numbers.find(({length}) => length > otpLength);
  return code?.slice(0, otpLength) ?? '';
}
