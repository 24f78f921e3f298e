/** A form that uploads the picture at a local address, under the name "file". */
export async function pictureForm(uri: string): Promise<FormData> {
  const form = new FormData();
  const file = { uri, type: 'image/jpeg', name: uri.split('/').pop() };
  form.append('file', file as unknown as Blob);
  return form;
}
