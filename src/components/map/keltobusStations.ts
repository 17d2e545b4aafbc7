/** The stops of Keltobus, the bus of the Velora island. */

interface KeltoBusStop {
  /** The stop's number and its direction, "01" outward or "02" back: "12_01". */
  id: string;
  name: string;
  latitude: number;
  longitude: number;
}

type WayPoint = [latitude: number, longitude: number];

/** The roads that the buses take; a branch begins where it leaves the trunk. */
// prettier-ignore
export const keltobusRoads: Record<'trunk' | 'west' | 'north', WayPoint[]> = {
  trunk: [
    [28.43161, 129.70791], [28.434, 129.7], [28.432, 129.68], [28.427, 129.66], [28.417, 129.635], [28.412, 129.612],
    [28.415, 129.592], [28.405, 129.57], [28.392, 129.545], [28.383, 129.52], [28.378, 129.495], [28.35, 129.475],
    [28.32, 129.46], [28.295, 129.43], [28.265, 129.405], [28.232, 129.4], [28.2, 129.372], [28.178, 129.34],
    [28.168, 129.312],
  ],
  west: [
    [28.378, 129.495], [28.378, 129.46], [28.37, 129.425], [28.355, 129.39], [28.352, 129.35], [28.332, 129.315],
    [28.315, 129.275], [28.3, 129.25],
  ],
  north: [[28.434, 129.7], [28.45, 129.703], [28.47, 129.692], [28.49, 129.688], [28.503, 129.68]],
};

/** In degrees: some 340 metres from stop to stop, and 15 from a stop to the middle of the road. */
const SPACING = 0.0033;
const ROADSIDE = 0.00014;

const VILLAGES =
  '白浜 朝凪 松原 月見 青葉 汐見 若竹 里山 浦上 小湊 清水 椿 大川 芭蕉 峠下 珊瑚 夕凪 蘇鉄 岬 緑ヶ丘'.split(' ');
const LANDMARKS = '入口 一丁目 二丁目 小学校前 郵便局前 中央 公民館前 神社前 公園 団地 診療所前 橋 上 下'.split(' ');

/** A road's first point is a stop of the road that it leaves. */
const placesAlong = (road: WayPoint[]) =>
  road.slice(1).flatMap(([latitude, longitude], index) => {
    const [fromLatitude, fromLongitude] = road[index]!;
    const [north, east] = [latitude - fromLatitude, longitude - fromLongitude];
    const length = Math.hypot(north, east);
    const count = Math.max(1, Math.round(length / SPACING));
    return Array.from({ length: count }, (_, step) => ({
      latitude: fromLatitude + (north * (step + 1)) / count,
      longitude: fromLongitude + (east * (step + 1)) / count,
      // Buses keep to the left.
      left: { north: (east / length) * ROADSIDE, east: (-north / length) * ROADSIDE },
    }));
  });

const rounded = (degrees: number) => Number(degrees.toFixed(5));

export const keltobusStations: KeltoBusStop[] = Object.values(keltobusRoads)
  .flatMap(placesAlong)
  .flatMap(({ latitude, longitude, left }, index) =>
    [1, -1].map((side) => ({
      id: `${index + 1}_${side > 0 ? '01' : '02'}`,
      name: `${VILLAGES[Math.floor(index / LANDMARKS.length) % VILLAGES.length]}${LANDMARKS[index % LANDMARKS.length]}`,
      latitude: rounded(latitude + side * left.north),
      longitude: rounded(longitude + side * left.east),
    })),
  );
