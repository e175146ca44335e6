// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type SellerStoriesDocument = TypedDocumentNode<
  {
    sellerStoriesData: unknown;
    getSellerStories: {
      mobile: {
        storiesTrigger: StoriesTrigger | null;
        sellerStories: Array<ImageStory | TextStory> | null;
      } | null;
    } | null;
  },
  {event: string}
>;

export type StoriesTrigger = {
  storiesTriggerImg: string | null;
  actionType: string | null;
  redirectUrl: string | null;
  trackingData: StoryTracking | null;
};

export type StoryTracking = {
  CTAClickEvent: string | null;
  ViewedStoryEvent: string | null;
  additionalProperties: unknown;
};

export type ImageStory = {
  type: string;
  data: {
    img: string | null;
    cta: string | null;
    appCTA: string | null;
    cta_title: string | null;
    interaction: string | null;
  } | null;
  trackingData: StoryTracking | null;
};

export type TextStory = {
  type: string;
  data: {
    title: string | null;
    dataPrimary: string | null;
    dataSecondary: Array<string | null> | null;
    dataTertiary: Array<string | null> | null;
    image: string | null;
    backGroundImage: string | null;
    cta: string | null;
    appCTA: string | null;
    cta_title: string | null;
    interaction: string | null;
  } | null;
  trackingData: StoryTracking | null;
};
