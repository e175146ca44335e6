import {counted} from '@/ui/format';

/** "2 more actions"; nothing when all are shown. */
export function getShowMoreCta(total: number, shown: number, keyword: string): string | undefined {
  const hidden = total - shown;
  return hidden > 0 ? counted(hidden, `more ${keyword}`) : undefined;
}
