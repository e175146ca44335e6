import {electronics} from './products/electronics';
import {grocery, health, play} from './products/everyday';
import {fashion} from './products/fashion';
import {home, kitchen} from './products/household';
import {type Product, productsOf, type Vertical} from './products/product';

const departments = {kitchen, electronics, fashion, home, health, grocery, play};

export type Department = keyof typeof departments;

const productsIn = (verticals: Record<string, Vertical>) =>
  Object.entries(verticals).flatMap(([name, vertical]) => productsOf(name, vertical));

/** Every product that buyers find in the marketplace, whether a demo shop sells it or not. */
export const catalogue = Object.fromEntries(
  Object.entries(departments).map(([name, verticals]) => [name, productsIn(verticals)]),
) as Record<Department, Product[]>;
