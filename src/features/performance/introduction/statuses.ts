import {GlobalColors} from '@/ui/theme';

export interface StatusLook {
  status: string;
  tier: string;
  title: string;
  underline: string;
  card: string;
}

/** From the lowest to the highest. */
export const statuses: StatusLook[] = [
  {status: 'BRONZE', tier: 'bronze', title: '#d25936', underline: '#ea613a', card: '#fff3ed'},
  {
    status: 'SILVER',
    tier: 'silver',
    title: GlobalColors.DarkTextColor,
    underline: '#a3a4a5',
    card: '#f6f4f4',
  },
  {status: 'GOLD', tier: 'gold', title: '#8b571a', underline: '#f0b44e', card: '#fff8e4'},
];

const wayOn: Record<string, string | undefined> = {BRONZE: 'GET TO SILVER', GOLD: 'KNOW MORE'};

export const getBottomButtonText = (status: string | null | undefined) =>
  wayOn[status ?? ''] ?? 'GET TO GOLD';
