import {dashboardOrigin, shopHost, staticHost} from './addresses';

/** Lays the addresses of the running copy over those the app was built with. */
export function withBuildValues(page: string, origin: string): string {
  const values = {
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
  };
  const script = `<script>window.buildValues = ${JSON.stringify(values)}</script>`;
  return page.replace('<head>', `<head>${script}`);
}
