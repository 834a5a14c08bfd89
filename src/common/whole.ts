/**
 * Whether an answer is the file that was sent, of which so many bytes came: a line may break off, and whoever stands on
 * it may answer with a page of his own, or send elsewhere. A file may be longer, for some add lines to what passes them.
 */
export const isWhole = ({ status, redirected, headers }: Response, came: number, sent: number): boolean =>
  status === 200 && !redirected && came >= sent && !headers.get('content-type')?.includes('html')
