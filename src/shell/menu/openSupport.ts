import {appLink, openURL} from '@/runtime/links';

/** Where sellers get help from people. */
export const openSupport = (): void => openURL(appLink('support'));
