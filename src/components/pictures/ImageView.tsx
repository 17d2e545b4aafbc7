import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';
import { Picture } from '@/components/pictures/Picture';
import type { Zoom } from '@/components/pictures/ZoomModal';
import { isIOS } from '@/platform/device';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

type Props = Zoom & { image?: string | number };

const fitted = (widthToHeight: number, app: { width: number; height: number }) => {
  const width = Math.min(app.width, app.height * widthToHeight);
  return { width, height: width / widthToHeight };
};

/** A picture in the whole width and its own proportions, which two fingers or a double tap enlarge. */
export const ImageView = ({ image, isZoomed, onZoom }: Props) => {
  const app = useAppSize();
  const zoom = useRef<ResumableZoomRefType>(null);
  const [widthToHeight, setWidthToHeight] = useState<number>();
  const [isLoading, setLoading] = useState(true);
  return (
    <>
      <ResumableZoom
        ref={zoom}
        panEnabled={isZoomed}
        onGestureEnd={() => onZoom((zoom.current?.getState().scale ?? 1) > 1)}
      >
        {/* Neither phone may decode it to the view's size, or it would be blurred once enlarged. On Android "fill" does that,
            and still keeps to what the system can draw. */}
        <Picture
          decorative
          source={image}
          contentFit="fill"
          allowDownscaling={!isIOS}
          style={widthToHeight ? fitted(widthToHeight, app) : styles.unknown}
          onLoad={({ source }) => setWidthToHeight(source.width / source.height)}
          onLoadEnd={() => setLoading(false)}
        />
      </ResumableZoom>
      {isLoading && (
        <ActivityIndicator size="large" color={Color.WHITE} pointerEvents="none" style={StyleSheet.absoluteFill} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  unknown: { width: 100, height: 100, opacity: 0 },
});
