/**
 * One closed outline without holes, so it is filled throughout.
 */
export const shield = 'M12 1 3 5v6c0 5.55 3.84 10.74 9 12 5.16-1.26 9-6.45 9-12V5l-9-4z';
