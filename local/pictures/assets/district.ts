/*
 * Draws the pictures of a riverside district, from its key visual to the tiles of its shopping
 * page. Most are a `river` scene of a given size and hour, with figures and buildings joined into
 * one string of markup; the indoor ones are built on a bare sheet. What comes later in such a
 * string is painted over what comes before, so the order of the parts is also their depth. The
 * table at the end ties file names to functions, which draw only when called.
 */
import { DISHES } from '../dishes';
import * as art from '../district';
import { blossom, bunting, gull, person } from '../figures';
import { portrait } from '../portrait';
import { at, box, circle, faint, moved, oval, row, shape, stroke } from '../shapes';
import { framed, lettering, type Sheet, sheet, view } from '../sheet';

const { river, trees, cherries } = art;

/**
 * Makes a new sheet of the same size with the finished picture at the bottom, so that whatever is
 * passed after it lies on top.
 */
const over = ({ width, height, content }: Sheet, ...more: string[]) => sheet(width, height, content, ...more);

/** Darkens the side on which the page writes in white. */
const shaded = (picture: Sheet, side: 'left' | 'right') =>
  over(
    picture,
    `<linearGradient id="shade" ${side === 'right' ? 'x1="1" x2="0"' : ''}><stop offset=".35" stop-color="#1d2440" stop-opacity=".72"/><stop offset=".75" stop-color="#1d2440" stop-opacity="0"/></linearGradient>`,
    box(0, 0, picture.width, picture.height, 'url(#shade)'),
  );

/** The riverside's three activities; the app has them upright as well. */
export const ACTIVITIES = {
  // Only `river` is given the size; the positions of stalls and people are fixed and have to suit
  // wide and upright pictures alike. The two side stalls come first, then the larger one in the
  // middle, and the people last, in front of them all.
  marche: (width: number, height: number) =>
    river(width, height, 'noon', at([[-76, -18], [76, -18]], art.stall('#5d9a58')) + moved(0, -14, art.stall('#e5645c'), 1.15) + moved(38, -2, art.family, 0.36) + moved(-40, -3, art.couple, 0.38)),
  // The second canoe looks farther off because it is drawn at 0.6 of the size and sits a little
  // higher, at -58 against -52.
  canoe: (width: number, height: number) =>
    river(width, height, 'morning', moved(-4, -52, art.canoe('#e4573d')) + moved(78, -58, art.canoe('#f0a83c'), 0.6) + trees([-92, -18, 0.9]) + moved(20, -6, art.couple, 0.36) + at([[-24, -118, 0.5], [-6, -126, 0.4]], gull)),
  // The trees follow the camp in the string, so where they meet they stand in front of it.
  camp: (width: number, height: number) => river(width, height, 'night', moved(-8, -12, art.camp, 0.9) + trees([-88, -16], [96, -18, 0.8])),
}; // prettier-ignore

const keyVisual = () =>
  over(
    river(390, 333, 'morning', moved(-52, -28, art.tower, 0.95) + trees([-84, -22, 0.45], [-20, -24, 0.4], [80, -20, 0.5]) + moved(30, -8, art.family, 0.28)), // prettier-ignore
    lettering(268, 46, 'VANTREL OSAKA JORVE', { size: 11, fill: '#6d5a2c', serif: true }),
    lettering(268, 74, '空と川のある都心へ。', { size: 22, fill: '#2b3550', serif: true }),
  );

/**
 * The two libraries share this room and differ in wall, wood and readers. `readers` is finished
 * markup in the sheet's own coordinates; it goes in last, over the shelves and over the floor,
 * which fills the height from 115 to 140.
 */
const library = (wall: string, wood: string, readers: string) =>
  sheet(
    190,
    140,
    box(0, 0, 190, 140, wall),
    art.shelves(4, wood, art.book, 7),
    box(0, 115, 190, 25, '#d9b98c'),
    readers,
  );

/**
 * The origin is the foot of the spine, with the pages reaching 12 to each side and 14 up. Placing
 * the book at a point therefore rests it there.
 */
const openBook = shape('M0 0L-12 -3V-14L0 -11L12 -14V-3Z', '#fffdf6') + stroke('M0 0V-11', '#c9b89a', 1);

// prettier-ignore
const supermarket = () =>
  sheet(180, 180, box(0, 0, 180, 180, '#f7f1e1'), moved(0, 28, art.shelves(4, '#8a5c45', art.produce, 38)), bunting(180, ['#5d9a58', '#f0a83c']),
    box(0, 143, 180, 37, '#e2d5b8'), moved(62, 172, person('#4f6fb8', '#5b3b2e'), 1.1),
    moved(100, 172, stroke('M-26 -38h8l6 26h34l6 -20h-44', '#59606e', 2.5) + at([[-4, -36], [8, -38], [18, -35]], circle(0, 0, 6, '#e5484d')) + at([[-6, -4], [18, -4]], circle(0, 0, 4, '#59606e'))));

// prettier-ignore
const classroom = () =>
  sheet(390, 160, box(0, 0, 390, 160, '#fbeed2'), box(0, 128, 390, 32, '#d9b98c'), moved(260, 0, bunting(130, ['#e5645c', '#62bcd4', '#f7c94b'])),
    ...[art.LESSONS.football, art.LESSONS.art, art.LESSONS.english].map((drawing, index) => moved(46 + index * 108, 96, stroke('M6 48L14 0M42 48L34 0', '#a8703c', 3) + box(-2, -14, 52, 48, '#fff', 2) + moved(4, -10, drawing, 0.9))),
    ...['#e5645c', '#3f8f8a', '#f0a83c'].map((clothes, index) => moved(120 + index * 108, 150, person(clothes), 0.85)));

// prettier-ignore
const mural = () =>
  sheet(390, 193, box(0, 0, 390, 193, '#27497a'), circle(300, 60, 44, '#f7c94b'),
    row(4, (wave) => shape(`M0 ${80 + wave * 22}q49 -44 98 0t98 0t98 0t98 0V193H0Z`, ['#e5645c', '#f0a83c', '#62bcd4', '#3f8f8a'][wave]!)),
    moved(130, 84, art.FOODS.fish[1], 1.5), at([[30, 36, 1.2], [232, 30, 0.9], [362, 126, 1.2], [250, 132]], blossom('#fff')),
    faint(0.12, row(11, (course) => stroke(`M0 ${course * 16}H390`, '#000', 1))), box(0, 170, 390, 23, '#b9b4a8'), moved(306, 186, art.couple, 0.9));

/** Two portraits without their grounds, shoulder to shoulder. */
function residents(ground: string, ...seeds: [number, number]) {
  // A portrait's ground is expected as a `rect` at the very start of its markup; the pattern is
  // anchored there and takes away nothing else. If the ground stayed, the second portrait's would
  // be painted over the first person and the trees. A change to how `portrait` begins has to be
  // followed here.
  const [one, other] = seeds.map((seed) => portrait(seed).replace(/^<rect[^>]*>/, ''));
  return sheet(
    140,
    180,
    box(0, 0, 140, 180, ground),
    cherries([16, 84, 1.5]),
    trees([126, 76, 1.3]),
    moved(32, 52, one!, 0.33),
    moved(-20, 64, other!, 0.31),
  );
}

/**
 * Turns each food into two table entries, a small tile and a wide header, which share the cloth's
 * colour and the drawing. Adding a food to `FOODS` thus adds both pictures.
 */
const foods = Object.entries({ ...art.FOODS }).flatMap(([food, [cloth, drawing]]) => {
  // Two foods have another name in their files than in `FOODS`; the others keep their key, as
  // "fish" does. The header's name also changes the spelling of one: "meat" gives "thumb-beef" but
  // "modal-beaf". The keys are looked up as they stand, so both spellings matter.
  const name = { meat: 'beef', fruit: 'strawberry' }[food] ?? food;
  // The shadow has to come before the drawing, or it would darken the food instead of the cloth
  // beneath it.
  const served = oval(0, 34, 50, 9, 'rgba(60,30,20,.14)') + drawing;
  // The page writes across the tile's middle.
  const tile = () =>
    sheet(84, 84, box(0, 0, 84, 84, cloth), moved(42, 42, served, 0.76), faint(0.4, box(0, 31, 84, 22, '#1d2440')));
  // Three servings stand evenly across 622: the larger one in the middle at 311, the others 191 to
  // either side, at 120 and 502.
  const head = () => sheet(622, 160, box(0, 0, 622, 160, cloth), at([[120, 84], [311, 80, 1.4], [502, 84]], served)); // prettier-ignore
  return [
    [`vantreljorve-shopping-thumb-${name}.jpg`, tile],
    [`vantreljorve-shopping-modal-${name.replace('beef', 'beaf')}.jpg`, head],
  ];
});

// prettier-ignore
export const districtAssets: Record<string, () => Sheet> = {
  ...Object.fromEntries(foods),
  'vantreljorve-header_ja.jpg': keyVisual,
  'vantreljorve-charm-point-access.jpg': () => river(260, 130, 'noon', art.railBridge),
  'vantreljorve-charm-point-nature.jpg': () => river(260, 130, 'morning', cherries([136, -16, 1.6], [-60, -20, 1.3], [-130, -18, 1.4]) + trees([90, -24]) + moved(40, -8, art.couple, 0.55)),
  'vantreljorve-charm-point-fireworks.jpg': () => river(260, 130, 'night', moved(-90, -6, art.couple, 0.5), art.fireworks),
  'vantreljorve-charm-point-gourmet.jpg': () => sheet(260, 130, framed([0, 0, 130, 130], view(DISHES.grill, 'night', 18)), framed([130, 0, 130, 130], view(DISHES.sushi, 'evening', 18))),
  'vantreljorve-family-header.jpg': () => shaded(river(390, 149, 'noon', trees([186, -20, 1.4]) + moved(110, -8, art.family, 0.9)), 'left'),
  'vantreljorve-dinks-header.jpg': () => shaded(river(390, 149, 'evening', cherries([-180, -18, 1.5]) + moved(-110, -8, art.couple)), 'right'),
  'vantreljorve-single-header.jpg': () => shaded(river(390, 149, 'morning', moved(120, -10, art.runner, 1.05)), 'left'),
  'vantreljorve-section-family.jpg': () => river(390, 150, 'morning', moved(-130, -30, art.tower) + trees([-176, -20], [-84, -24, 0.8], [176, -16, 1.3]) + moved(0, -8, art.family, 0.85)),
  'vantreljorve-section-dinks.jpg': () => river(390, 150, 'morning', art.railBridge + cherries([-170, -14, 1.5], [180, -12, 1.3]) + moved(90, -6, art.couple, 0.8)),
  'vantreljorve-section-single.jpg': () => river(390, 150, 'night', art.railBridge + moved(110, -6, person('#f0a83c'), 0.75)),
  'vantreljorve-riverside-header.jpg': () => river(390, 160, 'noon', moved(-110, -54, art.canoe('#e4573d'), 0.7) + moved(140, -16, art.stall('#e5645c'), 1.1) + moved(50, -8, art.family, 0.7)),
  'vantreljorve-fennow-header.jpg': () => river(390, 160, 'evening', trees([172, -18, 1.2]) + moved(60, -10, art.runner, 0.75)),
  'vantreljorve_activity_marche_large.jpg': () => ACTIVITIES.marche(390, 270),
  'vantreljorve_activity_canoe_large.jpg': () => ACTIVITIES.canoe(390, 270),
  'vantreljorve_activity_camp_large.jpg': () => ACTIVITIES.camp(390, 270),
  'vantreljorve-library-osaka-lib.jpg': () => library('#5a4436', '#a8703c', at([[64, 140], [126, 140, 0.8]], person('#f4ecd8')) + box(24, 112, 142, 28, '#8a5c45', 3) + at([[64, 116], [126, 116]], openBook)),
  'vantreljorve-library-machi-lib.jpg': () => library('#fbf3e2', '#d9b98c', oval(95, 130, 74, 9, '#8fc7a8') + moved(74, 132, person('#e5645c', '#5b3b2e'), 0.9) + moved(108, 132, person('#f7c94b'), 0.6) + moved(88, 108, openBook)),
  'vantreljorve-lesson-header.jpg': classroom,
  'vantreljorve-shopping-supermarket.jpg': supermarket,
  'vantreljorve-vozerara-header.png': mural,
  'vantreljorve-interview-ardine.jpg': () => residents('#dcecf3', 4, 5),
  'vantreljorve-interview-brasko.jpg': () => residents('#f8ead2', 8, 10),
};
