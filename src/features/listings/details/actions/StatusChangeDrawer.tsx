import {ScrollView, StyleSheet} from 'react-native';
import {type BulkAction, BulkActions, LISTING_STATUS} from '@/kits/listings';
import {SimpleButton} from '@/ui/buttons';
import {RenderHTML} from '@/ui/html';
import {Column} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {type BlockReason} from '../detail';

interface StatusChoice {
  about: string;
  actions: readonly BulkAction[];
}

const {Activate, Deactivate, Archive} = BulkActions;

const checkFirst =
  'Before activating the listing, please check all the details, like Inventory, Price etc';

/** What the seller can make of a listing, by what it is. */
const choices: Readonly<Record<string, StatusChoice | undefined>> = {
  [LISTING_STATUS.ACTIVE]: {
    about: 'Inactive/Archive listing will not be visible to the buyer',
    actions: [Deactivate, Archive],
  },
  [LISTING_STATUS.ARCHIVED]: {about: checkFirst, actions: [Activate]},
  [LISTING_STATUS.READY_FOR_ACTIVATION]: {about: checkFirst, actions: [Activate, Archive]},
  [LISTING_STATUS.INACTIVE]: {about: checkFirst, actions: [Activate, Archive]},
  [LISTING_STATUS.INACTIVATED_BY_ORVANTA]: {about: 'Listing is blocked!!', actions: []},
};

interface StatusChangeDrawerProps {
  status: string;
  /** Why the listing is blocked. */
  reasons?: readonly BlockReason[] | null;
  /** Hears of nothing when the seller leaves the listing as it is. */
  onEnd: (action?: BulkAction) => void;
}

export function StatusChangeDrawer({status, reasons, onEnd}: StatusChangeDrawerProps) {
  const {about, actions} = choices[status] ?? {actions: []};
  const isBlocked = status === LISTING_STATUS.INACTIVATED_BY_ORVANTA;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {about && <OverlayTitle>{about}</OverlayTitle>}
      {isBlocked &&
        reasons?.map(({message, actionRequired}, index) => (
          <Column key={index} spacing={16}>
            <Text>{message}</Text>
            <RenderHTML html={actionRequired} />
          </Column>
        ))}
      {actions.map(action => (
        <SimpleButton
          key={action.value}
          title={action.value}
          transparent={action === Archive}
          textColor={action === Archive ? OvColors.Blue : undefined}
          onPress={() => onEnd(action)}
        />
      ))}
      <SimpleButton transparent title="Cancel" textColor={OvColors.Gray5} onPress={() => onEnd()} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({content: {gap: 16, padding: AppDimens.Padding}});
