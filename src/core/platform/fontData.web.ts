/** In a browser a font file is known by its address. */
export async function fontData(font: string) {
  const file = await fetch(font).then((answer) => answer.blob())
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })
}
