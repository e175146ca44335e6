import {MakeRequest, type Optional} from '@/runtime/net';

type HelpContentItem = Optional<{title: string; description: string}>;

/** What there is to know about a part of the app. */
export const fetchHelpContent = (categoryId: string) =>
  MakeRequest<{content?: HelpContentItem[] | null}>({
    path: '/faqs',
    params: {categoryId, type: 'HELP'},
  });
