import { permission } from '../permission';
import { SharedObject, type StandIn } from '../StandIn';

interface Size {
  width: number;
  height: number;
}

/** The shortest file that begins and ends as a JPEG does. */
export const JPEG = Uint8Array.of(0xff, 0xd8, 0xff, 0xd9);
const PHOTO: Size = { width: 3024, height: 4032 };

/** The picker, in which a person chooses a photo or turns back, and what scales its pictures. */
export const standIn: StandIn = (handset) => {
  const { disk, dialogs, permissions } = handset.phone;
  const saved = (folder: string, size: Size) => {
    const path = `/cache/${folder}/${crypto.randomUUID()}.jpg`;
    disk.files.set(path, JPEG);
    return { uri: `file://${path}`, ...size };
  };
  const choose = async (title: string) => {
    const pressed = await dialogs.show({
      title,
      message: 'Which one?',
      buttons: ['Portrait', 'Cancel'],
    });
    return {
      canceled: pressed !== 0,
      assets: pressed === 0 ? [saved('ImagePicker', PHOTO)] : null,
    };
  };

  class Context extends SharedObject {
    private size = PHOTO;

    resize({ width, height }: Partial<Size>) {
      const scale = width ? width / this.size.width : (height ?? 0) / this.size.height;
      this.size = {
        width: width ?? this.size.width * scale,
        height: height ?? this.size.height * scale,
      };
      return this;
    }

    crop({ width, height }: Size) {
      return this.resize({ width, height });
    }

    renderAsync = handset.late(() =>
      Object.assign(new SharedObject(), this.size, {
        saveAsync: handset.late(({ base64 }: { base64?: boolean } = {}) => ({
          ...saved('ImageManipulator', this.size),
          base64: base64 ? Buffer.from(JPEG).toString('base64') : undefined,
        })),
      }),
    );
  }

  return {
    expo: {
      ExponentImagePicker: {
        requestCameraPermissionsAsync: permission(handset, 'camera').request,
        requestMediaLibraryPermissionsAsync: permission(handset, 'photoLibrary').request,
        launchImageLibraryAsync: handset.late(() => choose('Photos')),
        launchCameraAsync: handset.late(() => {
          // Android asks by itself; iOS only looks.
          if (handset.os === 'android') permissions.ask('camera');
          if (permissions.isGranted('camera')) return choose('Camera');
          const code =
            handset.os === 'ios'
              ? 'ERR_MISSING_CAMERA_PERMISSION'
              : 'ERR_USER_REJECTED_PERMISSIONS';
          throw handset.failure(code, 'The camera may not be used');
        }),
      },
      ExpoImageManipulator: { Context, manipulate: () => new Context() },
    },
  };
};
