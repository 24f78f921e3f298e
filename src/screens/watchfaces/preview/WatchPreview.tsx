/*
 * Draws a design from the store as layers stacked in a circle, and lets the parent capture it
 * through `ref`. The pictures in the layers enter their loads in a set shared by context. A
 * capture waits for those loads and then takes the whole circle and the face layer, one after the
 * other.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { EDITOR_WIDTH } from '@/services/faces/design/transform';
import { takeSnapshot, takeSnapshotCorvik3 } from '@/services/faces/snapshots';
import { i18n, themes } from '@/ui';
import { TapHereLayer, ZoneSidePicker } from './editingLayers';
import { circle } from './geometry';
import { PictureLoads } from './LayerPicture';
import { FaceLayer, HandsLayer, RimLayer, StructLayer } from './layers';

/** Answers the whole preview and the face layer alone; fails when either can't be had. */
type Capture = () => Promise<[whole: string, face: string]>;

export interface WatchPreviewHandle {
  takeSnapshot: Capture;
  takeSnapshotCorvik3: Capture;
}

interface WatchPreviewProps extends Pick<ViewProps, 'style' | 'pointerEvents'> {
  ref?: Ref<WatchPreviewHandle>;
  deviceType: string;
  width?: number;
  /** Leaves out what only the editor needs. */
  onlyShow?: boolean;
  /** Which of the store's two designs. */
  injectWatch: 'watchface' | 'watchface$1';
}

/** A design as the watch will show it. */
export function WatchPreview({
  ref,
  deviceType,
  width = EDITOR_WIDTH,
  onlyShow = false,
  injectWatch,
  ...outer
}: WatchPreviewProps) {
  const design = useSelector(({ cache }: RootState) => cache[injectWatch]);
  const whole = useRef<View>(null);
  const face = useRef<View>(null);
  // Made once for each mounted preview, so one preview doesn't wait for another's pictures.
  // Pictures change the set in place as they come and go, which causes no render, and the handle
  // below still sees the current loads.
  const [loads] = useState(() => new Set<Promise<boolean>>());

  useImperativeHandle(ref, () => {
    const capture =
      (takeWhole: typeof takeSnapshot): Capture =>
      async () => {
        // This waits for the loads present at the call, with no time limit. A picture that is
        // removed while loading settles as false and so fails the capture. With no pictures the
        // list is empty and the capture goes ahead.
        if ((await Promise.all(loads)).includes(false)) throw new Error('A picture is missing');
        // Only the whole preview is taken in the way of the chosen method; the face goes through
        // `takeSnapshot` in both.
        const [all, ground] = [await takeWhole(whole.current), await takeSnapshot(face.current)];
        if (!all || !ground) throw new Error('The watch takes no custom faces');
        return [all, ground];
      };
    return {
      takeSnapshot: capture(takeSnapshot),
      takeSnapshotCorvik3: capture(takeSnapshotCorvik3),
    };
  }, [loads]);

  const layer = { design, deviceType, width };
  // `collapsable={false}` keeps Android from flattening the view away, which would leave the ref
  // nothing to capture. Later layers lie on top, so the editing layers come last to get the
  // touches.
  return (
    <View {...outer}>
      <View
        ref={whole}
        aria-label={i18n.t('facePreview')}
        collapsable={false}
        style={[styles.round, circle(width)]}
      >
        <PictureLoads value={loads}>
          <FaceLayer {...layer} ref={face} />
          <StructLayer {...layer} onlyShow={onlyShow} />
          <HandsLayer {...layer} />
          <RimLayer {...layer} />
          {!onlyShow && <TapHereLayer {...layer} />}
          {!onlyShow && <ZoneSidePicker {...layer} />}
        </PictureLoads>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  round: { overflow: 'hidden', backgroundColor: themes.color.white },
});
