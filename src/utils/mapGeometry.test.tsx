import { View } from 'react-native';
import {
  calculateBBox,
  calculateBBoxEx,
  isMarker,
  markerToGeoJSONFeature,
  returnMapZoom,
  returnMapZoomEx,
} from '@/utils/mapGeometry';

const region = (longitudeDelta: number, latitudeDelta = 0.01) => ({
  latitude: 35,
  longitude: 139,
  latitudeDelta,
  longitudeDelta,
});
const near = (numbers: number[]) => numbers.map((number) => expect.closeTo(number, 5));

test('the zoom follows from the width that the view shows', () => {
  expect(returnMapZoomEx(region(180), { width: 256, height: 1 })).toBe(1);
  expect(returnMapZoomEx(region(0.04), { width: 390, height: 1 })).toBeCloseTo(13.743, 3);
  // Across the 180th meridian.
  expect(returnMapZoomEx(region(-359.96), { width: 390, height: 1 })).toBeCloseTo(13.743, 3);
});

test('boxes are west, south, east, north', () => {
  const center = { ...region(1), latitude: 0, longitude: 0 };
  expect(calculateBBoxEx(center, 1, { width: 256, height: 256 })).toEqual(near([-90, -66.51326, 90, 66.51326]));
  expect(calculateBBox(region(-359.99))).toEqual(near([138.99, 34.99, 139.01, 35.01]));
});

test('a box in the window gives the zoom, but not for a view of a continent', () => {
  const zoom = returnMapZoom(region(39.99), calculateBBox(region(39.99, 1)), 1);
  expect(zoom).toBeGreaterThan(1);
  expect(returnMapZoom(region(40), calculateBBox(region(40)), 1)).toBe(1);
});

test.each([
  ['without a size', region(0.04), { width: 0, height: 0 }],
  ['without a span', region(0, 0), { width: 390, height: 844 }],
  ['without a region', undefined, { width: 390, height: 844 }],
])('a map %s still asks for a real box', (_, shown, size) => {
  const box = calculateBBoxEx(shown, returnMapZoomEx(shown, size), size);
  expect(box.every(Number.isFinite)).toBe(true);
});

test('markers become features that lead back to them', () => {
  const Marker = View as React.ComponentType<any>;
  const marker = (
    <Marker coordinate={{ latitude: 35, longitude: 139 }} id={7}>
      <View />
    </Marker>
  );
  expect(markerToGeoJSONFeature(marker, 3)).toEqual({
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [139, 35] },
    properties: { point_count: 0, index: 3, id: 7, coordinate: { latitude: 35, longitude: 139 } },
  });
  const alone = <Marker coordinate={{ latitude: 35, longitude: 139 }} cluster={false} />;
  expect([marker, alone, <View key="line" />, null].map(isMarker)).toEqual([true, false, false, false]);
});
