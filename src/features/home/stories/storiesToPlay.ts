import {type ImageStory, type TextStory} from './requests.types';

export type Story = ImageStory | TextStory;

export const isCard = (story: Story): story is TextStory => story.type === 'CardStory';

/** The seller's figures, by the names that stand for them in the texts. */
export type Figures = Record<string, unknown>;

/** "{{sales}}", within a line. */
const PLACE = /{{(.+?)}}/g;

const fill = (text: string | null, figures: Figures) =>
  text?.replace(PLACE, (_place, name: string) => String(figures[name.trim()] || '')) ?? null;

const isMissing = (figure: unknown) => [undefined, null, '', 0].includes(figure as null);

/** Without its main figure a story has nothing to tell. */
const isTold = ({data}: TextStory, figures: Figures) =>
  [...(data?.dataPrimary ?? '').matchAll(PLACE)].every(
    ([, name]) => !isMissing(figures[name.trim()]),
  );

/** The stories that this seller has, with the own figures in them. */
export function getStoriesConfig(figures: Figures, stories: readonly Story[]): Story[] {
  return stories.flatMap((story): Story | [] => {
    if (!isCard(story)) return story.type === 'ImageCTAStory' ? story : [];
    if (!isTold(story, figures)) return [];
    const {data} = story;
    return {
      ...story,
      data: data && {
        ...data,
        dataPrimary: fill(data.dataPrimary, figures),
        dataSecondary: data.dataSecondary?.map(text => fill(text, figures)) ?? null,
        dataTertiary: data.dataTertiary?.map(text => fill(text, figures)) ?? null,
      },
    };
  });
}
