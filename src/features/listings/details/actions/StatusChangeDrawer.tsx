import {ScrollView, StyleSheet} from 'react-native';
import {LISTING_STATUS, type ListingAction} from '@/kits/listings';
import {SimpleButton} from '@/ui/buttons';
import {RenderHTML} from '@/ui/html';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {type BlockReason} from '../detail';

interface StatusChoice {
  about: string;
  actions: readonly ListingAction[];
}

const checkFirst =
  'Before activating the listing, please check all the details, like Inventory, Price etc';

/** What the seller can make of a listing, by what it is. */
const choices: Readonly<Record<string, StatusChoice | undefined>> = {
  [LISTING_STATUS.ACTIVE]: {
    about: 'Inactive/Archive listing will not be visible to the buyer',
    actions: ['DEACTIVATE', 'ARCHIVE'],
  },
  [LISTING_STATUS.ARCHIVED]: {about: checkFirst, actions: ['ACTIVATE']},
  [LISTING_STATUS.READY_FOR_ACTIVATION]: {about: checkFirst, actions: ['ACTIVATE', 'ARCHIVE']},
  [LISTING_STATUS.INACTIVE]: {about: checkFirst, actions: ['ACTIVATE', 'ARCHIVE']},
  [LISTING_STATUS.INACTIVATED_BY_ORVANTA]: {about: 'Listing is blocked!!', actions: []},
};

interface StatusChangeDrawerProps {
  status: string;
  /** Why the listing is blocked. */
  reasons?: readonly BlockReason[] | null;
  /** Hears of nothing when the seller leaves the listing as it is. */
  onEnd: (action?: ListingAction) => void;
}

export function StatusChangeDrawer({status, reasons, onEnd}: StatusChangeDrawerProps) {
  const {about, actions} = choices[status] ?? {actions: []};
  const isBlocked = status === LISTING_STATUS.INACTIVATED_BY_ORVANTA;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {about && <Text>{about}</Text>}
      {isBlocked &&
        reasons?.map(({message, actionRequired}, index) => (
          <Column key={index} spacing={16}>
            <Text>{message}</Text>
            <RenderHTML html={actionRequired} />
          </Column>
        ))}
      {actions.map(action => (
        <SimpleButton
          key={action}
          title={action}
          transparent={action === 'ARCHIVE'}
          textColor={action === 'ARCHIVE' ? OvColors.Blue : undefined}
          onPress={() => onEnd(action)}
        />
      ))}
      <SimpleButton transparent title="Cancel" textColor={OvColors.Gray5} onPress={() => onEnd()} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({content: {gap: 16, padding: AppDimens.Padding}});
