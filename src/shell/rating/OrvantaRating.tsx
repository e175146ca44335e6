/*
 * Shows a drawer that asks for a rating of the app. Both buttons report a click on the page
 * registered for the category and then call onEnd. Only Rate now goes on to the store page, and
 * only on iOS and Android, where there is a store to name.
 */
import {Platform} from 'react-native';
import {registerPage} from '@/runtime/analytics';
import {openIndianStorePage} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {remoteImage} from '@/ui/format';
import {DrawerContent, ImageRow, MessageRow} from '@/ui/overlays';
import {targets} from './targets';

const picture = {uri: remoteImage('rating_image.png')};

/** A browser has no store. */
const store = Platform.select({ios: 'on Apple App Store', android: 'on Google Play Store'});

interface OrvantaRatingProps {
  /** The part of the app that asks. */
  category: string;
  onEnd: () => void;
}

/** Asks a happy seller to rate the app in the phone's store. */
export function OrvantaRating({category, onEnd}: OrvantaRatingProps) {
  const page = registerPage(category, 'Rating');

  const rate = () => {
    page.target(targets.RateNow).click();
    onEnd();
    // In a browser store is undefined: the click is still reported and onEnd still runs, but no
    // page opens.
    if (store) openIndianStorePage();
  };

  const leave = () => {
    page.target(targets.Later).click();
    onEnd();
  };

  return (
    <DrawerContent title="Like using Orvanta Seller App?">
      <ImageRow source={picture} />
      <MessageRow>
        Recommend us to other sellers by rating our app
        {store && `\n${store}`}
      </MessageRow>
      <Button onPress={rate}>Rate now</Button>
      <Button variant="text" color="secondary" onPress={leave}>
        Not Now
      </Button>
    </DrawerContent>
  );
}
