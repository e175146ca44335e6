const units = ['B', 'KB', 'MB', 'GB'];

/** "1.5 MB". What was never divided is shown as it is: "1000 B". */
export function GetReadableSize(bytes: number): string {
  let size = bytes;
  let unit = 0;
  while (size > 1000 && unit < units.length - 1) {
    size = Math.round(size / 100) / 10;
    unit += 1;
  }
  return `${unit ? size.toFixed(1) : size} ${units[unit]}`;
}
