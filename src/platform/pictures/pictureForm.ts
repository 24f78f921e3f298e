import { File } from 'expo-file-system';

/** A form that uploads the picture at a local address, as the part of that name. */
export async function pictureForm(uri: string, part = 'file'): Promise<FormData> {
  const form = new FormData();
  // Expo's `fetch` takes a part only if it can read its bytes.
  form.append(part, new File(uri));
  return form;
}
