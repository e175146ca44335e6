import {getBaseURL} from './baseURL';
import {http} from './http';
import {withLog} from './logger';
import {withMapiHeaders} from './mapiHeaders';
import {fetchAndSetToken} from './registration';
import {type APIClient} from './request';
import {withRetries, withSecondAsking} from './retries';
import {tokenRefresh} from './tokenRefresh';

/** A client for another host: none of our headers, no session. */
export const createAPIClient = (baseURL: string): APIClient =>
  withRetries(withSecondAsking(withLog(http(baseURL))));

// Taken once: a change in the debug menu reaches the clients at the next start.
const mobileApi = withSecondAsking(withMapiHeaders(withLog(http(getBaseURL()))));

/**
 * Without the refresh step, so that a renewal never waits for itself. The token is the installation's:
 * whoever logs in meanwhile waits for it, too.
 */
const tokenRefreshClient = withRetries(mobileApi, {outlivesSession: true});

/** A step for whatever asks our own API, files too. */
export const withTokenRefresh = tokenRefresh(() => fetchAndSetToken(tokenRefreshClient));

/** The client of all calls to the mobile API. */
export const mapiClient = withRetries(withTokenRefresh(mobileApi));

/** Registers the installation, outside any renewal. */
export const registerInstallation = (): Promise<void> => fetchAndSetToken(mapiClient);
