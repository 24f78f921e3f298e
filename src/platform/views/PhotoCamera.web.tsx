/*
 * Shows a picture from the page in place of a camera. The page is asked to open the camera that
 * `facing` names; the address it answers is drawn over the whole view, and `onReady` is called.
 * `take` goes straight to the page.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { call } from '../page';
import type { PhotoCameraProps, TakenPhoto } from './PhotoCameraProps';

/** What the simulated phone's cameras see, the page around it knows. */
export function PhotoCamera({ ref, facing, onReady }: PhotoCameraProps) {
  const [view, setView] = useState<string>();
  useImperativeHandle(ref, () => ({ take: () => call<TakenPhoto>('PhotoCamera', 'take') }));

  const opened = useEffectEvent((address: string) => {
    setView(address);
    onReady();
  });
  useEffect(() => {
    // An answer that comes after `facing` has changed or the view has gone is dropped, so the
    // former camera can't be shown or reported ready.
    let isOpen = true;
    call<string>('PhotoCamera', 'open', facing).then(
      (address) => isOpen && opened(address),
      () => {},
    );
    return () => {
      isOpen = false;
      call('PhotoCamera', 'close').catch(() => {});
    };
  }, [facing]);
  return view ? <Image source={{ uri: view }} style={StyleSheet.absoluteFill} /> : null;
}
