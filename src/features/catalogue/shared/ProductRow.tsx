import {type ReactNode} from 'react';
import {ListingCardContent, ListingsCard} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {WithPress} from '@/ui/layout';

interface ProductRowProps {
  title?: string | null;
  imageUrl?: string | null;
  /** What else there is to say, below the title. */
  children?: ReactNode;
}

const Product = ({title, imageUrl, children}: ProductRowProps) => (
  <ListingsCard>
    <ListingCardContent
      imageUrl={imageUrl ? getUrl(imageUrl) : undefined}
      title={title ?? ''}
      style={{marginTop: 0}}>
      {children}
    </ListingCardContent>
  </ListingsCard>
);

/** A product of the catalogue, or a kind of them, in a list. */
export const ProductRow = WithPress(Product, ({title}) => ({
  accessibilityLabel: title ?? '',
  feedback: 'ripple',
}));
