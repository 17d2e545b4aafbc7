/*
 * Draws the sights that stand for a kind of spot, as SVG strings in the same square of 400 as the
 * places. Each function takes the scene for its colours and light and returns markup from back to
 * front, without the background, which comes from the place named beside it in `SIGHTS`. Helpers
 * for windows, trees, storeys and houses are drawn from a local origin or a given height and
 * shared between sights. Most coordinates are fixed and fit each other, so moving one part usually
 * means moving its neighbours.
 */
import type { Drawing } from './dishes';
import type { Scene } from './places';
import { at, box, circle, faint, moved, oval, row, shape, stroke } from './shapes';

/**
 * Fills a grid row by row from a single counter: with 3 columns, index 4 is column 1 of row 1.
 * `gap` is the step from one window's edge to the same edge of the next, not the space between
 * them, so it has to be larger than the window.
 */
const windows = (
  columns: number,
  rows: number,
  gap: [x: number, y: number],
  [width, height]: [number, number],
  fill: string,
) =>
  row(columns * rows, (index) =>
    box((index % columns) * gap[0], Math.floor(index / columns) * gap[1], width, height, fill, 1),
  );

/**
 * Placed by the foot of its trunk. The crown comes after the trunk and hides its upper end.
 */
const tree = (x: number, y: number, fill: string, scale = 1) =>
  moved(
    x,
    y,
    box(-5, -26, 10, 28, '#7a5a43', 2) +
      circle(0, -48, 28, fill) +
      circle(-18, -34, 19, fill) +
      circle(18, -34, 19, fill),
    scale,
  );

/**
 * Also placed by its foot. The middle tuft has no scale of its own, so `moved` falls back to 1.
 */
const pine = (x: number, y: number, scale = 1) =>
  moved(
    x,
    y,
    stroke('M0 0Q-14 -40 8 -70T0 -120', '#6b4a38', 9) +
      at(
        [
          [-26, -70, 1.1],
          [28, -92],
          [0, -124, 0.9],
        ],
        oval(0, 0, 36, 13, '#3f7a5a') + oval(0, -8, 24, 10, '#4f8d69'),
      ),
    scale,
  );

/** One storey of a tower, its roof curved upwards at the ends. */
const storey = (y: number, width: number, height: number, roof: string, wall: string, window: string) =>
  box(200 - width * 0.34, y, width * 0.68, height, wall) +
  row(3, (index) =>
    box(200 - width * 0.26 + index * width * 0.2, y + height * 0.3, width * 0.1, height * 0.5, window),
  ) +
  shape(
    `M${200 - width / 2 - 10} ${y - 4}Q${200 - width * 0.36} ${y + 2} ${200 - width * 0.26} ${y - 22}H${200 + width * 0.26}Q${200 + width * 0.36} ${y + 2} ${200 + width / 2 + 10} ${y - 4}Q${200 + width * 0.4} ${y + 12} ${200 + width * 0.34} ${y + 8}H${200 - width * 0.34}Q${200 - width * 0.4} ${y + 12} ${200 - width / 2 - 10} ${y - 4}Z`,
    roof,
  );

/**
 * Built from the ground up: storey 0 is at 278 and 190 wide, storey 4 at 94 and 110 wide. The step
 * of 46 is less than the 32 of a wall plus the 22 that a roof rises above it, so a wall covers the
 * tip of the roof below and leaves no gap. The spire starts at 74, just inside the top roof, whose
 * ridge is at 72.
 */
const pagoda = ({ light, tint }: Scene) =>
  tree(70, 312, '#e9a3ad') +
  tree(338, 318, '#f0b6bd', 1.1) +
  row(5, (index) => storey(278 - index * 46, 190 - index * 20, 32, tint(28), '#c9523f', light.window)) +
  stroke('M200 74V24M190 40h20M192 52h16', '#b9923e', 5) +
  box(120, 308, 160, 14, '#b9b0a2', 2);

/**
 * The posts are mirrored about 200. Beams come after them and so cross in front, and the curved
 * lintel comes later still to cover the top of the small tablet. The path narrows from 64 at the
 * bottom edge to 20 at the gate, which gives the depth.
 */
const torii = ({ light }: Scene) =>
  pine(52, 318, 1.1) +
  pine(352, 322, 0.95) +
  faint(0.8, shape('M168 400L190 296H210L232 400Z', light.wall)) +
  box(112, 132, 20, 188, '#d9472f', 3) +
  box(268, 132, 20, 188, '#d9472f', 3) +
  box(98, 172, 204, 15, '#d9472f') +
  box(190, 142, 20, 34, '#e6bd55') +
  shape('M70 108Q200 136 330 108L322 136Q200 152 78 136Z', '#c43c28') +
  shape('M66 102Q200 130 334 102L332 114Q200 140 68 114Z', '#3b2b2b') +
  at(
    [
      [122, 320],
      [278, 320],
    ],
    box(-17, -6, 34, 14, '#3b2b2b', 3),
  );

/**
 * The seven heights of the railing posts are a symmetrical list that follows the curve of the
 * bridge, whose middle is at 279. Changing the arch, or the number of posts, means changing that
 * list as well.
 */
const garden = ({ light }: Scene) =>
  shape('M0 322Q110 284 220 312T400 300V400H0Z', light.water) +
  pine(322, 308, 1.25) +
  tree(60, 300, '#d9603f', 1.15) +
  stroke('M78 326Q200 232 322 326', '#c9442f', 17) +
  stroke('M88 298Q200 206 312 298', '#c9442f', 7) +
  row(7, (index) => stroke(`M${104 + index * 32} ${[306, 284, 272, 268, 272, 284, 306][index]}v-26`, '#c9442f', 6)) +
  at(
    [
      [120, 364],
      [262, 374],
    ],
    oval(0, 0, 26, 8, '#6da35e') + circle(6, -6, 6, '#f3a9bd'),
  ) +
  moved(190, 360, shape('M0 0q20 -12 40 0l12 -8v16l-12 -8q-20 12 -40 0z', '#ef7b45'));

/**
 * The snow reuses the summit's points, and its outer corners at 134 and 268 lie on the slopes, so
 * the two outlines meet. Water is painted again from 300 down to cover the place's glints before
 * the pale reflection goes on it. The firs at the shore repeat heights of 30, 44 and 58.
 */
const peak = ({ light, isNight }: Scene) =>
  shape('M30 300L164 112Q200 84 236 112L372 300Z', isNight ? '#3d4b80' : '#7f9dbd') +
  shape('M134 154L164 112Q200 84 236 112L268 156L246 146L226 172L202 148L180 174L160 148Z', '#fbfdff') +
  shape('M0 300H400V400H0Z', light.water) +
  faint(0.3, shape('M66 300L190 386H214L338 300Z', '#fff')) +
  row(11, (index) =>
    shape(`M${index * 40 - 10} 304l16 -${30 + (index % 3) * 14}l16 ${30 + (index % 3) * 14}z`, '#3f6f59'),
  );

/**
 * The foam has the same curve as the sand, 4 units higher, so the two edges run together. The
 * parasol is one coloured canopy with two white panels laid on it; they share its corner points
 * and have to move with it. The pole comes first, so the canopy hides its top.
 */
const beach = ({ tint }: Scene) =>
  shape('M0 330Q130 296 250 330T400 322V400H0Z', '#f5dfb0') +
  stroke('M0 326Q130 292 250 326T400 318', '#fff', 9) +
  stroke('M242 236L262 362', '#f5efe4', 7) +
  shape('M150 256Q178 168 246 176T334 230Q312 222 294 240Q268 218 242 244Q218 228 198 252Q176 240 150 256Z', tint(56)) +
  shape('M198 252Q208 196 240 177Q246 210 242 244Q218 228 198 252Z', '#fffaf0') +
  shape('M294 240Q280 194 252 177Q290 184 334 230Q312 222 294 240Z', '#fffaf0') +
  at(
    [
      [96, 228],
      [128, 214],
    ],
    stroke('M-12 0q6 -8 12 0q6 -8 12 0', '#fff', 4),
  ) +
  moved(120, 362, shape('M-30 0L30 -8L24 8L-24 12Z', '#ef8a6a'));

/**
 * Six columns of 21 at steps of 39 run from 92 to 308, which leaves 4 free at both ends of the
 * front. Each step of the stairs lies 10 lower and reaches 10 further out on both sides than the
 * one above: 72 to 328, then 62 to 338, then 52 to 348.
 */
const museum = ({ light, tint }: Scene) =>
  tree(38, 312, light.near, 1.1) +
  tree(366, 312, light.near, 1.1) +
  shape('M70 172L200 104L330 172Z', light.wall) +
  faint(0.16, shape('M108 164L200 116L292 164Z', '#324')) +
  box(76, 172, 248, 18, tint(64)) +
  box(88, 190, 224, 112, tint(38)) +
  row(6, (index) => box(92 + index * 39, 190, 21, 112, light.wall, 4)) +
  box(176, 236, 48, 66, light.window, 2) +
  row(3, (index) => box(72 - index * 10, 302 + index * 10, 256 + index * 20, 10, index % 2 ? light.wall : tint(80))) +
  at(
    [
      [121, 204],
      [238, 204],
    ],
    box(0, 0, 41, 62, '#d8434a') + faint(0.8, circle(20, 24, 10, '#fff') + box(9, 42, 23, 4, '#fff')),
  );

/**
 * The bubbles are random, but their ranges keep even the largest, with radius 5, inside the tank.
 * They come before the fish, so they float behind them. The two dark visitors come last and reach
 * down to 400, which puts them in front of the glass.
 */
const aquarium = ({ random }: Scene) =>
  box(26, 40, 348, 266, '#0d5f93', 10) +
  faint(0.16, shape('M90 40H150L230 306H110ZM230 40H270L370 306H290Z', '#fff')) +
  row(26, () => circle(random.whole(40, 360), random.whole(56, 280), random.pick([2, 3, 5]), 'rgba(255,255,255,.35)')) +
  at(
    [
      [136, 112],
      [250, 92, 0.8],
      [292, 164, 0.9],
      [84, 190, 0.7],
    ],
    shape('M0 0Q28 -28 66 -2L90 -20V22L66 2Q28 28 0 0Z', '#f6b042') +
      stroke('M34 -15v29', '#fff4d8', 6) +
      circle(14, -3, 4, '#222'),
  ) +
  shape('M120 236Q190 176 286 222L330 196Q322 226 334 250L286 240Q200 286 120 236Z', '#9fc4d8') +
  circle(150, 228, 5, '#123') +
  row(7, (index) =>
    stroke(`M${50 + index * 50} 304q-12 -20 0 -38t0 -${20 + (index % 3) * 14}`, index % 2 ? '#ef7a6d' : '#3fa58a', 9),
  ) +
  moved(
    130,
    300,
    circle(0, 12, 13, '#0a1c2e') +
      shape('M-20 100Q-22 28 0 28T20 100Z', '#0a1c2e') +
      circle(44, 34, 10, '#0a1c2e') +
      shape('M28 100Q28 48 44 48T60 100Z', '#0a1c2e'),
  );

/**
 * The legs are painted first and the hub after the loop, where it covers the point at which the
 * spokes meet.
 */
const wheel = ({ light, isNight, tint }: Scene) =>
  stroke('M200 178L136 312M200 178L264 312', light.wall, 11) +
  `<circle cx="200" cy="172" r="112" fill="none" stroke="${tint(62)}" stroke-width="8"/><circle cx="200" cy="172" r="94" fill="none" stroke="${tint(76)}" stroke-width="4"/>` +
  row(12, (index) => {
    // Twelve cabins, 30 degrees apart.
    const angle = (index * Math.PI) / 6;
    // Sine for x and minus cosine for y put cabin 0 at the top and go clockwise: cabin 1 is at
    // 256, 75 and cabin 3 at 312, 172. Rounding keeps long fractions out of the markup.
    const [x, y] = [200 + 112 * Math.sin(angle), 172 - 112 * Math.cos(angle)].map(Math.round) as [number, number];
    // Twelve is a multiple of four, so the colours also differ where the circle closes, between
    // cabins 11 and 0.
    const colour = ['#ef6a5f', '#f7c04a', '#58b0c9', '#8bc16a'][index % 4]!;
    return (
      stroke(`M200 172L${x} ${y}`, tint(80), 3) +
      moved(x, y, circle(0, 14, 15, colour) + box(-9, 7, 18, 9, isNight ? '#ffe9a8' : '#fff', 3))
    );
  }) +
  circle(200, 172, 15, light.wall) +
  box(96, 306, 208, 18, tint(46), 4);

/**
 * The buildings start at -6 and end at 404, so the row fills the width. The red tower is painted
 * over them, and the water from 316 covers their feet.
 */
const skyline = ({ light, isNight, tint, random }: Scene) =>
  row(8, (index) => {
    // Varied but the same in every picture: the first four are 90, 143, 196 and 129 high.
    const height = 90 + ((index * 53) % 120);
    const lit = isNight ? '#ffdf94' : light.window;
    // One random call for each building decides how bright its windows are. Rows are 18 apart but
    // counted by 20, so they stay inside the wall: a height of 90 gives 4 rows, the last ending at
    // 73.
    return moved(
      index * 52 - 6,
      318 - height,
      box(0, 0, 46, height, isNight ? '#1e2a52' : [light.far, light.wall, tint(72)][index % 3]!, 2) +
        faint(
          random.chance(0.5) ? 0.9 : 0.55,
          moved(7, 10, windows(3, Math.floor(height / 20), [12, 18], [7, 9], lit)),
        ),
    );
  }) +
  shape('M186 318L196 128H212L222 318Z', '#e4573d') +
  stroke('M204 128V62', '#f7f2ea', 5) +
  box(186, 172, 36, 13, '#fbf6ec', 4) +
  box(180, 232, 48, 13, '#fbf6ec', 4) +
  box(0, 316, 400, 84, isNight ? '#1a2346' : light.water) +
  faint(
    0.4,
    row(9, (index) => stroke(`M${20 + index * 42} ${336 + (index % 3) * 18}h26`, isNight ? '#ffdf94' : '#fff', 4)),
  );

/**
 * The order makes the pool: a grey oval, a smaller one of water that leaves a stone rim, then
 * loose boulders over the front edge. The bather and the steam follow, so that the steam drifts in
 * front of everything.
 */
const bath = ({ light, isNight }: Scene) =>
  tree(56, 272, '#d9663c', 1.2) +
  tree(348, 268, '#e08a3c', 1.1) +
  shape('M92 236L200 176L308 236Z', '#5b4639') +
  stroke('M118 238V300M282 238V300', '#7a5a43', 11) +
  oval(200, 336, 178, 54, '#8b8a86') +
  oval(200, 330, 152, 40, isNight ? '#6fb3bd' : '#9edbe0') +
  at(
    [
      [40, 330, 1.2],
      [82, 366, 1.3],
      [150, 384],
      [252, 384, 1.2],
      [322, 362, 1.3],
      [364, 326],
    ],
    oval(0, 0, 30, 20, '#a5a39d') + faint(0.35, oval(-7, -7, 15, 6, '#fff')),
  ) +
  moved(
    232,
    314,
    circle(0, 0, 17, '#f2c9a5') + shape('M-17 -4Q0 -30 17 -4Z', '#3b2b2b') + box(-14, -24, 28, 9, light.wall, 4),
  ) +
  faint(0.7, stroke('M120 300q-14 -22 0 -42t0 -42M170 292q-14 -22 0 -42t0 -42M286 292q-14 -22 0 -42t0 -42', '#fff', 7));

/**
 * The foot is at 312 whatever the height. Above the 90 kept for the shop there is one row of
 * windows for every full 44, and at least one: 178 gives 2, 160 gives 1. The awning's five pieces
 * of 21.6 make 108, so it sticks out by 2 on both sides of the wall.
 */
const house = (x: number, height: number, wall: string, awning: string, { light }: Scene) =>
  moved(
    x,
    312 - height,
    box(0, 0, 104, height, wall, 2) +
      moved(14, 16, windows(2, Math.max(1, Math.floor((height - 90) / 44)), [44, 44], [32, 30], light.window)) +
      box(12, height - 58, 80, 58, light.window) +
      stroke(`M52 ${height - 58}v58`, wall, 5) +
      row(5, (index) =>
        shape(`M${index * 21.6 - 2} ${height - 74}h21.6v18q-10.8 12 -21.6 0z`, index % 2 ? '#fffaf0' : awning),
      ),
  );

/**
 * Houses 104 wide at steps of 110 leave narrow gaps, and the outer two run off the picture. The
 * sine makes the lanterns sag with their cord: the first hangs at 115, the middle one at 130,
 * where the cord is at 126. Changing the cord's curve means adjusting it too.
 */
const street = (scene: Scene) =>
  house(-14, 178, scene.tint(84), '#d9604f', scene) +
  house(96, 220, scene.light.wall, scene.tint(48), scene) +
  house(206, 160, scene.tint(72), '#5a9a7a', scene) +
  house(316, 204, scene.light.wall, '#e0a040', scene) +
  stroke('M0 96Q200 156 400 96', '#fffaf0', 3) +
  row(7, (index) =>
    circle(
      40 + index * 54,
      108 + Math.round(22 * Math.sin((index + 0.7) * 0.45)),
      9,
      index % 2 ? '#ffd574' : '#f0715f',
    ),
  ) +
  at(
    [
      [150, 366],
      [176, 370],
      [276, 360],
    ],
    circle(0, -46, 9, '#3d3340') + shape('M-12 0Q-14 -36 0 -36T12 0Z', scene.tint(40)),
  );

/**
 * Four storeys get narrower by 36 and rise by 42, from 218 to 92. The lowest wall ends at 252, a
 * little below the top of the stone base at 248, so no sky shows between them. The two roof
 * ornaments are set by hand for a ridge at 70 and have to follow when the storeys change.
 */
const castle = ({ isNight, tint }: Scene) =>
  shape('M78 326Q112 292 118 248H282Q288 292 322 326Z', '#a29b90') +
  stroke(
    'M108 280H292M94 304H306M150 250V280M210 250V280M256 250V280M130 282V304M184 282V304M240 282V304',
    '#857e74',
    3,
  ) +
  row(4, (index) =>
    storey(218 - index * 42, 210 - index * 36, 34, tint(30), '#fdfaf3', isNight ? '#ffd98a' : '#6d6a72'),
  ) +
  at(
    [
      [178, 62],
      [222, 62],
    ],
    shape('M-9 10Q-12 -8 4 -10Q-2 0 9 10Z', '#d8ae46'),
  ) +
  tree(54, 330, '#f1b5c0', 1.2) +
  tree(352, 332, '#f1b5c0', 1.3);

/**
 * The hull comes after the cabin and covers its lowest 8 units. The windows are a single row, so
 * their vertical step of 0 is never multiplied by more than 0.
 */
const boat = ({ tint, light }: Scene) =>
  faint(0.25, oval(200, 342, 150, 14, '#123')) +
  box(120, 228, 160, 62, light.wall, 6) +
  moved(134, 242, windows(5, 1, [28, 0], [19, 26], light.window)) +
  shape('M104 230Q200 200 296 230V218Q200 186 104 218Z', tint(44)) +
  row(6, (index) => moved(124 + index * 30, 228, oval(0, 9, 8, 10, '#e2503f') + box(-4, -2, 8, 3, '#3b2b2b'))) +
  shape('M46 282H354Q334 342 292 342H108Q66 342 46 282Z', tint(36)) +
  stroke('M54 292H346', '#f3d28a', 5) +
  stroke('M70 366h60M180 372h70M290 362h50', '#fff', 4);

/**
 * The ears come before the head, which hides their lower halves, and the dark band comes after the
 * body. The eye patches are written out as ellipses because `oval` can't be tilted; they mirror
 * each other at 28 and -28 degrees.
 */
const panda = ({ light }: Scene) =>
  row(
    6,
    (index) =>
      stroke(`M${20 + index * 72} 330V${70 + (index % 3) * 26}`, '#6f9f4f', 11) +
      oval(34 + index * 72, 130 + (index % 3) * 30, 22, 7, '#86b862'),
  ) +
  oval(200, 352, 120, 16, light.near) +
  at(
    [
      [142, 142],
      [258, 142],
    ],
    circle(0, 0, 27, '#2d2a30'),
  ) +
  oval(200, 290, 88, 72, '#fffdf8') +
  shape('M120 262Q200 306 280 262L290 304Q200 336 110 304Z', '#2d2a30') +
  oval(140, 346, 32, 24, '#2d2a30') +
  oval(260, 346, 32, 24, '#2d2a30') +
  oval(200, 192, 84, 70, '#fffdf8') +
  moved(166, 190, `<ellipse rx="17" ry="23" fill="#2d2a30" transform="rotate(28)"/>` + circle(3, -4, 6, '#fff')) +
  moved(234, 190, `<ellipse rx="17" ry="23" fill="#2d2a30" transform="rotate(-28)"/>` + circle(-3, -4, 6, '#fff')) +
  oval(200, 216, 12, 8, '#2d2a30') +
  stroke('M188 232q12 10 24 0', '#2d2a30', 4);

/**
 * The lanterns' cords start at 120, just under the edge of the roof at 122, and the lanterns are
 * painted after the cloths, which they partly cover. The last shape is the light that falls from
 * the front onto the street, wider towards the viewer.
 */
const pub = (scene: Scene) =>
  box(44, 112, 312, 206, scene.isNight ? '#5a3a30' : '#8a5c45', 4) +
  shape('M26 122L60 78H340L374 122Z', '#3c3440') +
  box(70, 178, 260, 140, '#ffcf80', 3) +
  stroke('M134 178V318M200 178V318M266 178V318M70 250H330', '#6a4535', 6) +
  row(5, (index) => shape(`M${70 + index * 52} 168h50v46q-25 9 -50 0z`, scene.tint(34))) +
  row(4, (index) =>
    moved(
      84 + index * 77,
      142,
      stroke('M0 -22V-8', '#2b2226', 3) +
        oval(0, 14, 22, 25, '#e5432f') +
        box(-12, -12, 24, 6, '#2b2226', 2) +
        box(-12, 35, 24, 6, '#2b2226', 2) +
        faint(0.35, stroke('M-19 6h38M-21 16h42M-19 26h38', '#ffd7a0', 2.5)),
    ),
  ) +
  faint(0.3, shape('M44 318H356L392 400H8Z', '#ffcf80'));

/**
 * The order counts: `anySight` in `pictures.ts` takes an entry by the remainder of its seed. With
 * these fifteen, cover 17 shows entry 2, the garden; adding or moving one changes which sight many
 * covers show. The entries are also merged after the dishes there, so a key found in both would
 * mean the sight.
 */
export const SIGHTS = {
  temple: { place: 'land', draw: pagoda },
  shrine: { place: 'land', draw: torii },
  garden: { place: 'land', draw: garden },
  mountain: { place: 'water', draw: peak },
  sea: { place: 'water', draw: beach },
  museum: { place: 'land', draw: museum },
  fish: { place: 'dim', draw: aquarium },
  wheel: { place: 'town', draw: wheel },
  skyline: { place: 'town', draw: skyline },
  bath: { place: 'land', draw: bath },
  street: { place: 'town', draw: street },
  castle: { place: 'land', draw: castle },
  boat: { place: 'water', draw: boat },
  animal: { place: 'land', draw: panda },
  lantern: { place: 'town', draw: pub },
} satisfies Record<string, Drawing>;
