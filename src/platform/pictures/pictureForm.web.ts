/**
 * A PNG keeps its type and all else is sent as JPEG; only a data URI gets the made-up name.
 */
export async function pictureForm(uri: string, part = 'file'): Promise<FormData> {
  const picture = await (await fetch(uri)).blob();
  const [type, made] =
    picture.type === 'image/png' ? [picture.type, 'picture.png'] : ['image/jpeg', 'picture.jpg'];
  const form = new FormData();
  form.append(
    part,
    new Blob([picture], { type }),
    uri.startsWith('data:') ? made : uri.split('/').pop(),
  );
  return form;
}
