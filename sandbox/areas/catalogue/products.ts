/*
 * Looks up catalogue products for the other modules of this area and works out whether a shop may
 * sell them. Search and single lookup run over one flat list made when the module loads.
 * Eligibility combines two questions to approvalOf, one for the vertical and one for the brand.
 */
import {Refusal} from '../../api';
import {approvalOf, type ApprovalStatus} from '../../shop/approvals';
import {catalogue} from '../../shop/catalogue';
import {categories} from '../../shop/categories';
import {type Shop} from '../../market';
import {type Product} from '../../shop/products/product';

export const products: Product[] = Object.values(catalogue).flat();

/** The barcodes of books. */
const books: Record<string, string> = {
  '9788172234980': 'The Monsoon Diaries (Paperback)',
  '9789387612044': 'Recipes of the Western Ghats (Hardcover)',
  '9788195067312': 'Stories from the Old Bazaar (Paperback)',
};

/**
 * Books are recognised by their exact title, so a title changed in the catalogue has to change in
 * the table as well.
 */
export const isbnOf = ({title}: Product) => Object.keys(books).find(isbn => books[isbn] === title);

/** By a name, a serial number, the number of a book, or the address of a product's page. */
export function findProducts(search: string): Product[] {
  // In a page address only the pid counts: "?pid=ABC1&x=2" searches for abc1.
  const [, osn] = /[?&]pid=(\w+)/.exec(search) ?? [];
  // A product has to contain each word somewhere in its joined text, in whatever order and also as
  // part of a longer word. A search without words matches every product.
  const words = (osn ?? search).toLowerCase().split(/\s+/).filter(Boolean);
  return products.filter(product => {
    const {brand, title, osn, vertical} = product;
    const text = [brand, title, osn, vertical, isbnOf(product)].join(' ').toLowerCase();
    return words.every(word => text.includes(word));
  });
}

export function productWith(osn: string): Product {
  const product = products.find(known => known.osn === osn);
  if (!product) throw new Refusal(404, {message: `There is no product ${osn}`});
  return product;
}

/** `water_bottle` as buyers read it. */
export const verticalName = (vertical: string) =>
  vertical.replace(/(^|_)(\w)/g, (_, gap, letter) => (gap && ' ') + letter.toUpperCase());

export const pathOf = (vertical: string) => {
  const place = categories.find(({verticals}) => verticals.includes(vertical));
  return place ? `${place.superCategory} > ${place.category}` : '';
};

/**
 * Statuses that are neither here nor APPROVED end up as DOCUMENT_REQUIRED.
 */
const eligibilities: Partial<Record<ApprovalStatus, string>> = {
  APPROVAL_REQD: 'APPROVAL_REQUIRED',
  APPROVAL_PENDING: 'APPROVAL_PENDING',
  DISAPPROVED: 'DISAPPROVED',
};

/** Whether a shop may sell a product: its vertical decides first, then its brand. */
export function eligibilityOf(shop: Shop, {vertical, brand}: Product): string {
  // With the vertical at APPROVAL_REQD the result is VERTICAL_APPROVAL_REQUIRED whatever the
  // brand's status. With the vertical approved and the brand disapproved it is BRAND_DISAPPROVED.
  const forVertical = approvalOf(shop, vertical);
  const forBrand = approvalOf(shop, vertical, brand);
  const [kind, status] =
    forVertical === 'APPROVED' ? ['BRAND', forBrand] : ['VERTICAL', forVertical];
  if (status === 'APPROVED') return status;
  const eligibility = eligibilities[status as ApprovalStatus];
  return eligibility ? `${kind}_${eligibility}` : 'DOCUMENT_REQUIRED';
}
