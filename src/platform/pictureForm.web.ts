/**
 * Reads the picture's bytes with `fetch`; a data URI has no file name, so it gets "picture.jpg".
 */
export async function pictureForm(uri: string): Promise<FormData> {
  const picture = await (await fetch(uri)).blob();
  const name = uri.startsWith('data:') ? 'picture.jpg' : uri.split('/').pop();
  const form = new FormData();
  form.append('file', new Blob([picture], { type: 'image/jpeg' }), name);
  return form;
}
