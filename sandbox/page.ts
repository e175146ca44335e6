import {dashboardOrigin, shopHost, staticHost} from './addresses';

/** The addresses of the running copy, in place of those the app was built with. */
export const buildValuesOf = (origin: string) => ({
  ENDPOINT_STAGE: origin,
  ENDPOINT_PREPROD: origin,
  ENDPOINT_RELEASE: origin,
  ENDPOINT_INTERNAL: origin,
  DASHBOARD_ORIGIN: dashboardOrigin(origin),
  STATIC_HOST: staticHost(origin),
  CONSUMER_HOST: shopHost(origin),
  MARKETPLACE_ORIGIN: dashboardOrigin(origin),
  SETTLEMENT_ARTICLE: `${dashboardOrigin(origin)}/learner/articles/show/settlements`,
  VIDEO_HOST: dashboardOrigin(origin),
  VIDEO_PICTURE_HOST: dashboardOrigin(origin),
});

export function withBuildValues(page: string, origin: string): string {
  const script = `<script>window.buildValues = ${JSON.stringify(buildValuesOf(origin))}</script>`;
  return page.replace('<head>', `<head>${script}`);
}
