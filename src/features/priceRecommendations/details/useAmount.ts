import {useDebouncedInput} from '@/ui/select';

/** What is wrong with an amount in whole rupees; empty when nothing is. */
function findProblem(text: string, name: string): string {
  if (/^0*$/.test(text)) return `Please enter a value for ${name}`;
  if (text.includes('.')) return 'Please do not enter decimal places';
  return /^\d+$/.test(text) ? '' : `Please enter only digits for ${name}`;
}

/** An amount that the seller types. As long as it is untouched it stands for the exact one. */
export function useAmount(name: string, exact?: number | null) {
  const first = exact ? String(Math.round(exact)) : '';
  const [{value, delayedVal}, {setValue}] = useDebouncedInput(first, 200);
  const problem = findProblem(value, name);
  const isUntouched = value === first;
  return {
    text: value,
    change: (text: string) => setValue(text.trim()),
    error: isUntouched ? '' : problem,
    isUntouched,
    /** Nothing while the text is no amount. */
    amount: problem ? null : isUntouched ? (exact ?? null) : Number(value),
    /** Still typing: nothing is asked about it yet. */
    isTyping: value !== delayedVal,
  };
}
