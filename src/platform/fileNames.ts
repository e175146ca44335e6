const MEDIA_TYPES: Partial<Record<string, string>> = {
  csv: 'text/csv',
  gif: 'image/gif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  txt: 'text/plain',
  webp: 'image/webp',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  zip: 'application/zip',
};

function split(name: string): [base: string, extension: string] {
  const dot = name.lastIndexOf('.');
  return dot > 0 ? [name.slice(0, dot), name.slice(dot)] : [name, ''];
}

export const mediaTypeOf = (name: string): string =>
  MEDIA_TYPES[split(name)[1].slice(1).toLowerCase()] ?? 'application/octet-stream';

/** The name, or "name (2)", "name (3)" and so on where it is taken. */
export async function freeName(
  name: string,
  isTaken: (name: string) => Promise<boolean>,
): Promise<string> {
  const [base, extension] = split(name);
  let free = name;
  for (let copy = 2; await isTaken(free); copy++) free = `${base} (${copy})${extension}`;
  return free;
}

/** Android does not find a file again whose name holds one of these. */
export const storableName = (name: string): string => name.replace(/[/[\]|^]/g, '-');

/** As Android insists on it. Servers and the phone's own choosers leave more as it is. */
export const strictAddress = (address: string): string =>
  address.replace(/[\s"<>\\^`{|}[\]]/g, encodeURIComponent);

let names = 0;

/** Of a file that only the app itself opens. */
export const newName = (): string =>
  `${Date.now()}_${Math.random().toString(36).slice(2, 10)}_${++names}`;

export const newPictureName = (mediaType: string): string =>
  `${newName()}.${mediaType === 'image/png' ? 'png' : 'jpg'}`;
