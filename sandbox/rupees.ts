/** As the app writes it: "₹1,24,500", "₹308.80", "-₹590". */
export function rupees(amount: number): string {
  const minimumFractionDigits = Number.isInteger(amount) ? 0 : 2;
  const digits = Math.abs(amount).toLocaleString('en-IN', {
    minimumFractionDigits,
    maximumFractionDigits: 2,
  });
  return `${amount < 0 ? '-' : ''}₹${digits}`;
}
