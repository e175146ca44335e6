/*
 * Turns calls such as `target('Search').click()` into events and hands them to the analytics
 * manager. The page's own methods and the verbs of a target all end in `fire`, which adds the
 * screen, the page and the parameters kept for the page. Those parameters are read when an event
 * fires, not when its target is made.
 */
import {type AnalyticsManager} from './AnalyticsManager';
import {type ClientTag} from './types';

/**
 * Feeds both the methods built at run time and the `TargetVerbs` type, so a verb added here
 * appears in both.
 */
const VERBS = [
  'click',
  'yes',
  'no',
  'cancel',
  'press',
  'select',
  'unselect',
  'success',
  'failure',
  'error',
  'expand',
  'minimize',
  'hide',
  'show',
  'retry',
  'change',
  'submit',
  'on',
  'off',
] as const;

/** What can happen to a target. `plain` reports it without a verb. */
type TargetVerbs = Record<(typeof VERBS)[number] | 'plain', () => void> & {
  action(name: string): void;
};

interface PageOptions {
  screenName: string;
  page: string;
}

/** Reports what the seller sees and does on one page. Each tracked screen makes one, when it loads. */
export class PageTracker {
  constructor(
    private readonly manager: AnalyticsManager,
    private readonly options: PageOptions,
    private pageParams: object = {},
    private readonly clientTags?: readonly ClientTag[],
  ) {}

  getInfo(): PageOptions {
    return this.options;
  }

  init(label?: string, params?: object): void {
    this.fire('init', undefined, label, params);
  }

  back(label?: string, params?: object): void {
    this.fire('back', undefined, label, params);
  }

  refresh(label?: string, params?: object): void {
    this.fire('refresh', undefined, label, params);
  }

  scroll(label?: string, params?: object): void {
    this.fire('scroll', undefined, label, params);
  }

  /** `tracker.target(targets.NEXT).click()` */
  target(target: string, label?: string, params?: object): TargetVerbs {
    const action = (name: string) => this.fire(name, target, label, params);
    const verbs = Object.fromEntries(VERBS.map(verb => [verb, () => action(verb)]));
    // `Object.fromEntries` loses the literal verb names, hence the cast. The empty action of
    // `plain` is dropped by `actionName`: "L1" and "Search" give "L1_SEARCH".
    return {...verbs, plain: () => action(''), action} as TargetVerbs;
  }

  /** Goes with every later event of the page. */
  updatePageParams(params: object): void {
    this.pageParams = {...this.pageParams, ...params};
  }

  private fire(action: string, target?: string, label?: string, params?: object): void {
    const {screenName: screen, page} = this.options;
    // Parameters of the single event win over those of the page. Undefined tags bring in the
    // manager's default.
    this.manager.fireEvent(
      {action, screen, page, target, label, params: {...this.pageParams, ...params}},
      this.clientTags,
    );
  }
}
