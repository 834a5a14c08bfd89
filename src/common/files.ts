/** Hands a file to the browser's downloads; it stays readable for so long, or until the returned release. */
export function offerDownload(file: Blob, name: string, milliseconds: number): () => void {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = name
  link.target = '_blank' // browsers inside other apps may open the file, and must not lose the page for it
  link.hidden = true
  document.body.append(link)
  const release = () => URL.revokeObjectURL(link.href)
  try {
    link.click()
  } finally {
    link.remove()
    setTimeout(release, milliseconds)
  }
  return release
}

/** A file as the app around the page takes it. */
export const base64 = (file: Blob): Promise<string> =>
  new Promise((done, fail) => {
    const reader = new FileReader()
    reader.onerror = () => fail(new Error('The download could not be prepared.'))
    reader.onload = () => {
      const [, text] = /^data:[^,]*;base64,(.*)$/s.exec(String(reader.result)) ?? []
      if (text === undefined) fail(new Error('The download encoding is invalid.'))
      else done(text)
    }
    reader.readAsDataURL(file)
  })
