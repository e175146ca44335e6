import {StyleSheet} from 'react-native';
import {type ListingRecord, useProgramme} from '@/kits/listings';
import {TopBar} from '@/ui/display';
import {formatAgo} from '@/ui/format';
import {Checkbox} from '@/ui/icons';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ListingStatusBadge, ProgrammeBadge} from './badges';

export interface Selection {
  /** Shows a tick box: the card is one of several to choose from. */
  edit?: boolean;
  selected?: boolean;
  /** The choice can't be changed. */
  disableEdit?: boolean;
}

/** Nothing for a missing or unreadable time. */
function LastModifiedData({listing}: {listing: ListingRecord}) {
  'use no memo'; // Time passes also where the listing stays as it was.
  const ago = formatAgo(listing.lastModified);
  return ago ? <Text>{ago}</Text> : null;
}

function TickBox({selected, disableEdit}: Selection) {
  const colour = selected ? OvColors.Blue : OvColors.BlackExtraLight;
  return (
    <Checkbox
      selected={selected}
      color={disableEdit ? OvColors.Gray3 : colour}
      style={styles.tick}
    />
  );
}

/** How the listing stands, and when it last changed. */
export function CardTop({data, edit, ...choice}: Selection & {data: ListingRecord}) {
  const programme = useProgramme();
  return (
    <TopBar
      primaryComponent={
        <>
          {edit && <TickBox {...choice} />}
          <ListingStatusBadge status={data.status ?? ''} />
          {data.listingTier === 'surelane' && <ProgrammeBadge label={programme} />}
        </>
      }
      secondaryComponent={<LastModifiedData listing={data} />}
    />
  );
}

const styles = StyleSheet.create({tick: {marginRight: 12}});
