import { createContext, use, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { SnapshotPicture } from '@/platform/views/SnapshotPicture';
import type { SnapshotPictureProps } from '@/platform/views/SnapshotPictureProps';

/** The loads of a preview's pictures. Each answers whether its picture could be shown. */
export const PictureLoads = createContext(new Set<Promise<boolean>>());

interface LayerPictureProps {
  source: Picture | string | undefined;
  /** Without it the picture fills its layer. */
  style?: SnapshotPictureProps['style'];
}

/** A picture of the preview, for which a capture waits. */
export const LayerPicture = ({ source, style = StyleSheet.absoluteFill }: LayerPictureProps) =>
  source !== undefined && <Loading key={source} source={source} style={style} />;

function Loading({ source, style }: LayerPictureProps) {
  const loads = use(PictureLoads);
  const settle = useRef<(isShown: boolean) => void>(undefined);
  useLayoutEffect(() => {
    const load = new Promise<boolean>((resolve) => (settle.current = resolve));
    loads.add(load);
    return () => {
      settle.current?.(false);
      loads.delete(load);
    };
  }, [loads]);
  return (
    <SnapshotPicture
      source={source}
      style={style}
      onLoad={() => settle.current?.(true)}
      onError={() => settle.current?.(false)}
    />
  );
}
