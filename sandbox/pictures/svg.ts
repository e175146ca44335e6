import {type Drawing, type Shape} from './shapes';

function path({colour, pen, points, isArea}: Shape): string {
  const d = `M${points.map(point => point.join(' ')).join('L')}${isArea ? 'Z' : 'h0'}`;
  const fill = isArea ? colour : 'none';
  return `<path d="${d}" fill="${fill}" stroke="${colour}" stroke-width="${2 * pen}"/>`;
}

export const svg = ({width, height, shapes}: Drawing): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">` +
  `<g stroke-linecap="round" stroke-linejoin="round">${shapes.map(path).join('')}</g></svg>`;
