import {type ReactNode} from 'react';
import {ListingCardContent, ListingsCard} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {Touchable} from '@/ui/layout';

interface ProductRowProps {
  title?: string | null;
  imageUrl?: string | null;
  onPress?: () => void;
  /** What else there is to say, below the title. */
  children?: ReactNode;
}

/** A product of the catalogue, or a kind of them, in a list. */
export function ProductRow({title, imageUrl, onPress, children}: ProductRowProps) {
  const row = (
    <ListingsCard>
      <ListingCardContent
        imageUrl={imageUrl ? getUrl(imageUrl) : undefined}
        title={title ?? ''}
        style={{marginTop: 0}}>
        {children}
      </ListingCardContent>
    </ListingsCard>
  );
  return onPress ? (
    <Touchable aria-label={title ?? ''} onPress={onPress}>
      {row}
    </Touchable>
  ) : (
    row
  );
}
