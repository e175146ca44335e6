/**
 * Where an address leads, for whoever only counts visits. Banks put what opens a payment or a session
 * into the rest, also into the part behind "#".
 */
export const withoutQuery = (address: string): string =>
  address
    .split('#')
    .map(part => part.split(/[?;]/)[0])
    .join('#');
