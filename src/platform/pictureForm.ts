import { File } from 'expo-file-system';

/** A form that uploads the picture at a local address, under the name "file". */
export async function pictureForm(uri: string): Promise<FormData> {
  const form = new FormData();
  // Expo's `fetch` takes a part only if it can read its bytes.
  form.append('file', new File(uri));
  return form;
}
