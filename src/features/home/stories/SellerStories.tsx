import {useState} from 'react';
import {useDCSConfig} from '@/runtime/remote';
import {StoriesTrigger} from './StoriesTrigger';

/** The seller's year, for those who have the flag. It stays for as long as the dashboard does. */
export function SellerStories() {
  const {mobileAppStories} = useDCSConfig();
  const [isEnabled, setEnabled] = useState(false);
  if (mobileAppStories && !isEnabled) setEnabled(true);
  return isEnabled && <StoriesTrigger />;
}
