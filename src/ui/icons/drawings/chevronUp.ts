/**
 * Points up, though the icon that draws it is `ChevronDownIcon`.
 */
export const chevronUp = 'M7.41 15.41 12 10.83l4.59 4.58L18 14l-6-6-6 6z';
