import dayjs from 'dayjs';

/** A file on the server. */
export interface RemoteFile {
  url: string;
  title?: string;
  /** With its dot. */
  ext?: string;
}

/** What a file is called on screen, and what the copy on the phone is called at this moment. */
export function nameFile({url, title, ext}: RemoteFile) {
  // What follows the path of an address can hold a signed token.
  const name =
    title ||
    url
      .replace(/[?#].*/, '')
      .split('/')
      .pop() ||
    '';
  const dot = name.lastIndexOf('.');
  const [base, ending] = dot < 0 ? [name, ''] : [name.slice(0, dot), name.slice(dot)];
  const now = dayjs().format('D_M_YYYY-H_m_s');
  const copyName = (separator: string) =>
    `${base}${separator}${now}${ext || ending}`.replace(/[/\\]/g, '-');
  return {name, copyName};
}
