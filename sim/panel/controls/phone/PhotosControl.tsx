/*
 * Shows the saved photos in the library's order and makes taking or saving them fail. The camera
 * module holds the failure of taking a photo, the library module that of saving one, so the two
 * can be set apart.
 */
import type { PhotoCamera } from '../../../phone/modules/photoCamera';
import type { PhotoLibrary } from '../../../phone/modules/photoLibrary';
import type { PanelControl } from '../../PanelControl';
import { Switch } from '../../parts/Switch';

/** What the app has saved to the phone's photo library. */
export const control: PanelControl = {
  title: 'Photos',
  group: 'Phone',
  place: 44,
  Control: ({ phone }) => {
    const library = phone.module<PhotoLibrary>('PhotoLibrary');
    // The switch gets failNext as a bare function, so it must work without being called on the
    // camera.
    const camera = phone.module<PhotoCamera>('PhotoCamera');
    // Each entry becomes the source of an image, so it must be something a browser can load. The
    // alternative text counts from 1.
    const photos = library.photos();
    return (
      <>
        <Switch
          label="Taking the next photo fails"
          on={camera.failsNext()}
          onChange={camera.failNext}
        />
        <label>
          Saving a photo fails
          <input
            type="checkbox"
            checked={library.fails()}
            onChange={({ target }) => library.fail(target.checked)}
          />
        </label>
        {photos.length === 0 && <p>The app has saved no photo</p>}
        {photos.map((photo, at) => (
          <img
            key={at}
            src={photo}
            alt={`Saved photo ${at + 1}`}
            style={{ height: 84, margin: '6px 6px 0 0', borderRadius: 6 }}
          />
        ))}
      </>
    );
  },
};
