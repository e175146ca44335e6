/*
 * Answers with the version to update to, or null when there is none, by whichever route the
 * platform has.
 */
import {Platform} from 'react-native';
import {newerVersion} from '@/platform/appUpdate';
import {getDeviceDetails} from '@/runtime/stores';
import {isNewer} from './isNewer';
import {itunesReq} from './requests';

async function askAppStore(): Promise<string | null> {
  const {data} = await itunesReq();
  if (data?.resultCount !== 1) return null;
  const [{version}] = data.results;
  return isNewer(version, getDeviceDetails().appVersionName ?? '') ? version : null;
}

/**
 * Holds the promise rather than its result, so calls made while the lookup is still running share
 * one request.
 */
let inAppStore: Promise<string | null> | undefined;

/** The phone's store is asked at each call, Apple's once a start. */
export const findNewerVersion = (): Promise<string | null> =>
  Platform.OS === 'ios' ? (inAppStore ??= askAppStore()) : newerVersion();
