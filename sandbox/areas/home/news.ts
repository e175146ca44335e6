import dayjs from 'dayjs';
import {appLink, dashboardOrigin, staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';

const news: [picture: string, title: string, button: string, path: string][] = [
  ['price-in-one-tap', 'Accept a recommended price with one tap', 'Try it', 'price-reco'],
  ['what-to-sell', 'See what buyers near you look for', 'Explore', 'attributeInsights'],
  ['claim-photos', 'Add photos to a claim right from your phone', 'See how', 'tvg'],
];

/** What a seller can do to win the next badge; the dashboard tells of it, too. */
export const quickDispatcher = {
  title: 'Quick Dispatcher',
  description: 'Hand over your orders in time for a week and win more buyers.',
  tasks: {total: 5, completed: 2},
};

const challenge = (host: string) => ({
  ...quickDispatcher,
  identifier: 'quick-dispatch',
  status: 'IN_PROGRESS',
  duration: '7',
  takes: '7',
  icon: {
    url: `${host}/images/quick-dispatcher.png`,
    text_url: `${host}/images/quick-dispatcher-title.png`,
  },
  reward: {
    type: 'MONETARY',
    description: {title: '₹500 for your ads wallet', sub_title: 'Added within two days'},
  },
  sequence: 1,
});

/** Experts answer on Fridays; today's hour may be over. */
const nextFriday = () => dayjs().add(7 - ((dayjs().day() + 2) % 7), 'day');

const videos: [id: string, tag: string, title: string][] = [
  ['how-to-pack', 'Packing', 'Pack fragile products so that they arrive whole'],
  ['better-photos', 'Photos', 'Five photos that sell, taken with your phone'],
  ['price-it-right', 'Prices', 'Find the price that buyers say yes to'],
  ['fewer-returns', 'Descriptions', 'Fewer returns through better descriptions'],
];

/** Short lessons for sellers, and one that is held live. */
export const lessons = (origin: string) => ({
  key: 'learning_videos',
  title: 'Learn to sell more',
  icon_url: `${staticHost(origin)}/images/meeting.svg`,
  data: [
    ...videos.map(([link, tag, title]) => ({title, tag, type: 'video', cta: {link}})),
    {
      title: 'Ask our experts: getting ready for the Republic Day Sale',
      tag: `Live on ${nextFriday().format('D MMMM')}`,
      type: 'webinar',
      cta: {link: `${dashboardOrigin(origin)}/learner/articles/show/webinar`},
    },
  ],
});

export const newsAndChallenges: Area = {
  rootFields: {
    gamificationWidget: (_: object, {origin}: SellerCall) => challenge(staticHost(origin)),

    featureLaunchData: (_: object, {origin}: SellerCall) => ({
      key: 'feature_launch',
      title: 'New in the app',
      icon_url: `${staticHost(origin)}/notices/news.svg`,
      data: news.map(([picture, title, button, path]) => ({
        title,
        image_url: [`${staticHost(origin)}/launches/${picture}.png`],
        cta: {title: button, link: appLink(path), action: 'OPEN'},
      })),
    }),
  },

  schema: /* GraphQL */ `
    extend type Query {
      gamificationWidget: HomeChallenge
      featureLaunchData: HomeNews
    }
    type HomeChallenge {
      identifier: String
      status: String
      title: String
      description: String
      duration: String
      takes: String
      icon: HomeChallengeIcon
      reward: HomeChallengeReward
      sequence: Int
      tasks: HomeChallengeTasks
    }
    type HomeChallengeIcon {
      url: String
      text_url: String
      color: String
    }
    type HomeChallengeReward {
      type: String
      description: HomeChallengeRewardText
    }
    type HomeChallengeRewardText {
      title: String
      sub_title: String
    }
    type HomeChallengeTasks {
      total: Int!
      completed: Int!
    }
    type HomeNews {
      key: String
      title: String
      icon_url: String
      data: [HomeNewsItem!]
    }
    type HomeNewsItem {
      title: String
      image_url: [String!]
      cta: HomepageCta
    }
  `,
};
