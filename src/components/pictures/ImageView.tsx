import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';
import { Picture } from '@/components/pictures/Picture';
import type { Zoom } from '@/components/pictures/ZoomModal';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

type Props = Zoom & { image?: string | number };

/** A picture in the whole width and its own proportions, which two fingers or a double tap enlarge. */
export const ImageView = ({ image, isZoomed, onZoom }: Props) => {
  const { width } = useAppSize();
  const zoom = useRef<ResumableZoomRefType>(null);
  const [heightToWidth, setHeightToWidth] = useState<number>();
  const [isLoading, setLoading] = useState(true);
  return (
    <>
      <ResumableZoom
        ref={zoom}
        panEnabled={isZoomed}
        onGestureEnd={() => onZoom((zoom.current?.getState().scale ?? 1) > 1)}
      >
        <Picture
          decorative
          source={image}
          style={{ width, height: heightToWidth ? width * heightToWidth : 100 }}
          onLoad={({ source }) => setHeightToWidth(source.height / source.width)}
          onLoadEnd={() => setLoading(false)}
        />
      </ResumableZoom>
      {isLoading && (
        <ActivityIndicator size="large" color={Color.WHITE} pointerEvents="none" style={StyleSheet.absoluteFill} />
      )}
    </>
  );
};
