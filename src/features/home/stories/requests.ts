import {gql} from '@/runtime/graphql';
import {type SellerStoriesDocument} from './requests.types';

/** `sellerStoriesData` has the seller's figures in `data`, by the names that the texts use. */
export const SELLER_STORIES: SellerStoriesDocument = gql`
  query sellerStories($event: String!) {
    sellerStoriesData(event: $event)
    getSellerStories {
      mobile {
        storiesTrigger {
          ...StoriesTrigger
        }
        sellerStories {
          ... on ImageCTAStory {
            ...ImageStory
          }
          ... on CardStory {
            ...TextStory
          }
        }
      }
    }
  }
  fragment StoriesTrigger on HomeStoriesTrigger {
    storiesTriggerImg
    actionType
    redirectUrl
    trackingData {
      ...StoryTracking
    }
  }
  fragment StoryTracking on HomeStoryTracking {
    CTAClickEvent
    ViewedStoryEvent
    additionalProperties
  }
  fragment ImageStory on ImageCTAStory {
    type
    data {
      img
      cta
      appCTA
      cta_title
      interaction
    }
    trackingData {
      ...StoryTracking
    }
  }
  fragment TextStory on CardStory {
    type
    data {
      title
      dataPrimary
      dataSecondary
      dataTertiary
      image
      backGroundImage
      cta
      appCTA
      cta_title
      interaction
    }
    trackingData {
      ...StoryTracking
    }
  }
`;
