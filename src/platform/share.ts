import {Share} from 'react-native';

/** Where nothing can share, the text is copied, and the seller has to be told. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied';

/** Offers a text to the phone's other apps. */
export async function shareText(message: string): Promise<ShareOutcome> {
  const {action} = await Share.share({message});
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
