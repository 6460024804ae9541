/** Returns the font file at a URL as a data URL. */
export async function readFontAsDataUrl(font: string) {
  const file = await fetch(font).then((response) => response.blob())
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })
}
