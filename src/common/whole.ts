/**
 * Whether an answer is the file that was sent, of which so many bytes came: a line may break off, and whoever stands on
 * it may answer with a page of his own, or send elsewhere. A file may be longer, for some add lines to what passes them.
 */
export const isWhole = ({ status, redirected, headers }: Response, came: number, sent: number): boolean =>
  status === 200 && !redirected && came >= sent && !headers.get('content-type')?.includes('html')

/** How many bytes come until a file ends; `hear` is called at each part. */
export async function sizeOf({ body }: Response, hear: () => void) {
  const reader = body?.getReader()
  let size = 0
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    size += part.value.length
    hear()
  }
  return size
}
