/** Lays the addresses of the running copy over those the app was built with. */
export function withBuildValues(page: string, host: string) {
  const app = new URL(`http://${host}`);
  const dashboard = new URL(app);
  dashboard.port = String(Number(app.port) + 1);
  const values = {
    ENDPOINT_STAGE: app.origin,
    ENDPOINT_PREPROD: app.origin,
    ENDPOINT_RELEASE: app.origin,
    ENDPOINT_INTERNAL: app.origin,
    DASHBOARD_ORIGIN: dashboard.origin,
    STATIC_HOST: `${dashboard.origin}/static`,
  };
  return page.replace(
    '<head>',
    `<head><script>window.buildValues=${JSON.stringify(values)}</script>`,
  );
}
