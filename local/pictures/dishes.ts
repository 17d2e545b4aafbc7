/*
 * Paints food and drink as strings of SVG markup and gathers them in a table that pairs each dish
 * with the place it is shown in. A dish joins the results of the `./shapes` helpers with `+`;
 * since SVG paints in document order, whatever comes later in a sum covers what came before. The
 * dishes share one picture space, 400 wide with its middle at x = 200 and y growing downwards, and
 * `plate`, `bowl` and `steam` are drawn in that same space. Tints are asked of the scene, so a
 * dish is painted only when its `draw` is called.
 */
import type { Place, Scene } from './places';
import { at, box, circle, faint, moved, oval, row, shape, stroke } from './shapes';

/**
 * Holds the picture as a function and not as a finished string, because its tints are known only
 * once there is a scene.
 */
export interface Drawing {
  place: Place;
  draw: (scene: Scene) => string;
}

const WHITE = '#fffaf2';

/**
 * `width` is half the plate's breadth: 128 reaches from x = 72 to 328, and 150 from 50 to 350. The
 * shadow lies 8 lower than the plate and must come first, or it would darken the plate. The hollow
 * shrinks with the plate but keeps its height, so food should rest near y = 320.
 */
const plate = (width = 128, fill = WHITE) =>
  oval(200, 330, width, 26, 'rgba(60,30,20,.22)') +
  oval(200, 322, width, 25, fill) +
  faint(0.08, oval(200, 320, width * 0.74, 16, '#523'));

/**
 * Two wisps that start at (x, y), the second 30 to the right, and rise 68. Each `t` mirrors the
 * control point before it, so the upper half bends the other way. `steam(186, 186)` draws them at
 * x = 186 and 216, up to y = 118.
 */
const steam = (x: number, y: number, opacity = 0.55) =>
  faint(opacity, stroke(`M${x} ${y}q-12 -18 0 -34t0 -34M${x + 30} ${y}q-12 -18 0 -34t0 -34`, '#fff', 5));

/**
 * The sides start at x = 82 and 318, which is where the rim's oval ends (200 ± 118), so neither
 * can be changed alone. The rim is filled, not a ring: contents have to be painted after the bowl,
 * around y = 244 and narrower than 118.
 */
const bowl = (fill: string, rim: string) =>
  oval(200, 350, 84, 12, 'rgba(60,30,20,.25)') +
  shape('M82 244Q88 346 166 350H234Q312 346 318 244Z', fill) +
  faint(0.14, shape('M250 350Q312 346 318 244H292Q288 326 234 350Z', '#200')) +
  oval(200, 244, 118, 31, rim);

/**
 * Stores the function without calling it.
 */
const onTable = (draw: Drawing['draw']): Drawing => ({ place: 'table', draw });

/**
 * The handle comes before the body, which hides the ends where it is joined on. The opening, 200 ±
 * 82, meets the body's upper corners at 118 and 282, and the drink is 9 narrower on each side so
 * that a rim stays visible.
 */
const cup = (scene: Scene) =>
  oval(200, 340, 116, 17, 'rgba(60,30,20,.25)') +
  oval(200, 332, 112, 17, WHITE) +
  stroke('M274 236q54 -6 44 34t-62 34', scene.tint(52), 15) +
  shape('M118 214Q120 330 176 332H224Q280 330 282 214Z', scene.tint(52)) +
  faint(0.16, shape('M240 331Q280 320 282 214H262Q262 314 216 332Z', '#000')) +
  oval(200, 214, 82, 21, scene.tint(70)) +
  oval(200, 216, 73, 17, '#8a5636') +
  shape('M200 230q-42 -12 -22 -20q14 -5 22 4q8 -9 22 -4q20 8 -22 20z', '#f6e3c8') +
  steam(186, 186);

/**
 * The four red slices sit at x = 134, 176, 218 and 260 on y = 263, the middle of the upper cream
 * band (256 to 270). The icing follows the layers because its drips have to run over their top
 * edge.
 */
const cake = (scene: Scene) =>
  plate() +
  shape('M112 232L268 206L292 232V312H112Z', '#f6d9a0') +
  shape('M112 256H292V270H112ZM112 288H292V296H112Z', '#fffdf6') +
  row(4, (index) => circle(134 + index * 42, 263, 8, '#e5484d')) +
  shape(
    'M108 236Q110 214 130 218L262 196Q300 206 296 236Q286 250 276 238T248 240T220 242T190 240T162 244T136 242Q114 250 108 236Z',
    '#fffdf6',
  ) +
  shape('M186 196q-4 -34 22 -36q28 2 22 36q-22 20 -44 0z', '#e5484d') +
  shape('M196 164l12 -14l12 14l-12 6z', '#5a9a54') +
  stroke('M316 338l34 -72', scene.tint(70), 6);

/**
 * One skewer drawn three times, each 66 further right and 8 lower, so the later ones lie in front.
 * The stick goes first and the balls hide its middle. Each gleam is its ball's centre moved by
 * (-7, -8), as (220, 224) gives (213, 216); move them together.
 */
const dango = (scene: Scene) =>
  plate(140, scene.tint(78)) +
  row(3, (index) =>
    moved(
      -74 + index * 66,
      index * 8,
      stroke('M168 318L236 196', '#c99a5b', 5) +
        circle(180, 296, 22, '#8fb573') +
        circle(200, 260, 22, '#fffaf0') +
        circle(220, 224, 22, '#f2a5b5') +
        faint(0.5, circle(213, 216, 6, '#fff') + circle(193, 252, 6, '#fff') + circle(173, 288, 6, '#fff')),
    ),
  );

/**
 * The loaves are painted before the basket, whose front begins at y = 262 and hides their lower
 * ends. Painted after it, they would seem to float in front.
 */
const bread = (scene: Scene) =>
  row(2, (index) =>
    moved(
      index * 74,
      0,
      shape('M118 300L152 142q14 -22 30 -8q14 12 4 34L158 304Z', '#d18f48') +
        stroke('M150 176l26 12M142 212l26 12M134 248l26 12', '#f5d6a2', 7),
    ),
  ) +
  oval(200, 352, 120, 12, 'rgba(60,30,20,.25)') +
  shape('M190 262q8 -56 64 -52t52 58z', '#c27a35') +
  stroke('M214 240q4 -14 14 -20M242 236q2 -14 8 -20M272 240q0 -12 2 -18', '#f0cd94', 6) +
  shape('M84 262H316L298 352H102Z', scene.tint(46)) +
  stroke('M92 284H308M96 308H304M100 332H300', scene.tint(62), 5) +
  stroke('M128 264l12 86M176 264l6 86M224 264l-6 86M272 264l-12 86', scene.tint(38), 4);

/**
 * The scoops reach down to about y = 218 while the glass starts at 194, so the nearly opaque glass
 * must follow them to make them sit inside. The coloured layers come after the glass, which would
 * otherwise wash them out.
 */
const parfait = (scene: Scene) =>
  oval(200, 350, 60, 10, 'rgba(60,30,20,.25)') +
  shape('M246 196l26 -92l18 6l-22 94z', '#dca25f') +
  circle(166, 176, 40, '#f6c2cb') +
  circle(234, 180, 38, '#fff3d6') +
  circle(202, 146, 40, scene.tint(76)) +
  circle(204, 102, 13, '#d8343f') +
  stroke('M206 92q4 -18 18 -20', '#5a7a3a', 4) +
  faint(0.92, shape('M122 194H278Q270 292 214 306V336H186V306Q130 292 122 194Z', '#f3fbfb')) +
  shape('M130 214H270Q266 232 262 246H138Q132 230 130 214Z', '#f6c2cb') +
  shape('M140 250H260Q250 274 232 284H168Q150 274 140 250Z', '#d98c4b') +
  oval(200, 342, 52, 9, '#e2f0f0');

/**
 * Drawn at a smaller size, then enlarged by 1.28 and shifted back. The shift keeps the middle
 * where it was: 200 × 1.28 - 56 = 200. A new scale therefore needs a new x of 200 - 200 × scale,
 * and a y that sets the tray's foot on the table again.
 */
const tray = (scene: Scene) =>
  moved(
    -56,
    -96,
    shape('M58 336L92 252H308L342 336Z', '#8c4b34') +
      shape('M70 328L98 258H302L330 328Z', '#b0664a') +
      moved(
        64,
        106,
        shape('M40 160q4 50 36 52h16q32 -2 36 -52z', scene.tint(45)) +
          oval(84, 160, 44, 13, '#fff') +
          shape('M46 158q38 -52 76 0z', '#fffdf6'),
      ) +
      moved(
        176,
        106,
        shape('M40 160q4 50 36 52h16q32 -2 36 -52z', '#2f2522') +
          oval(84, 160, 44, 13, '#c98a4e') +
          at(
            [
              [70, 158],
              [92, 162],
              [100, 155],
            ],
            box(-7, -5, 14, 9, '#fff6e0', 2),
          ) +
          steam(72, 140),
      ) +
      oval(200, 268, 66, 15, WHITE) +
      shape('M146 266q44 -30 92 -6l20 -14l-2 30l-20 -8q-46 18 -90 -2z', '#7d97a5') +
      stroke('M176 254l12 16M196 250l12 18M216 252l10 14', '#5b7482', 3) +
      circle(160, 263, 3, '#222'),
    1.28,
  );

/**
 * Enlarged like the tray, with the middle kept in place: 200 × 1.17 - 34 = 200.
 */
const sushi = (scene: Scene) =>
  moved(
    -34,
    -72,
    box(64, 318, 272, 16, '#9b6340', 4) +
      box(92, 334, 26, 18, '#7d4d30') +
      box(282, 334, 26, 18, '#7d4d30') +
      row(4, (index) => {
        // The list needs a colour for every piece in the row; the `!` only quiets the compiler, so
        // a longer row needs a longer list.
        const topping = ['#f0815c', '#d93f4c', '#f7c94b', '#f4ede2'][index]!;
        // Pieces stand 66 apart and are 62 wide at the topping, which leaves a gap of 4. The dark
        // band of the third piece comes last, as it wraps both topping and rice.
        return moved(
          74 + index * 66,
          258,
          box(2, 22, 50, 38, '#fffdf6', 14) +
            shape('M-4 34Q2 4 28 4T58 34Q44 42 28 36T-4 34Z', topping) +
            faint(0.5, stroke('M8 24l8 -12M24 24l8 -14M40 24l6 -10', '#fff', 3)) +
            (index === 2 ? box(22, 6, 11, 54, '#23342f') : ''),
        );
      }) +
      moved(250, 176, shape('M0 20H60L54 78H6Z', scene.tint(40)) + oval(30, 20, 30, 9, '#9dbf6a') + steam(18, 2)),
    1.17,
  );

/**
 * The soup's oval (105 by 25) stays inside the rim's (118 by 31), so the rim shows all round. The
 * green dots run to the right in steps of 11 while their height repeats every three: 254, 258,
 * 262.
 */
const ramen = (scene: Scene) =>
  bowl(scene.tint(44), scene.tint(60)) +
  oval(200, 246, 105, 25, '#d99a55') +
  stroke('M116 244q20 -16 42 0t42 0t42 0t40 -2M128 256q20 -12 40 0t42 0t38 -2', '#f8e0a0', 7) +
  shape('M256 178h44l6 62h-44z', '#24382f') +
  oval(158, 232, 25, 16, '#fffdf6') +
  oval(158, 232, 13, 9, '#f2a03d') +
  oval(214, 234, 24, 15, '#c77e5e') +
  faint(0.6, stroke('M200 234q14 -9 28 0', '#f5cdb5', 4)) +
  row(9, (index) => circle(180 + index * 11, 254 + (index % 3) * 4, 3.4, '#6aa84f')) +
  stroke('M272 232L352 150M284 238L366 160', '#8f5a3c', 6) +
  steam(170, 196);

/**
 * Coals, grate and skewers are stacked in that order, so the food lies on top of the fire. On each
 * stick the pieces start at y = 182, 207 and 232, 4 apart, and are centred on it (-10 + 36 / 2 =
 * 8). Only the middle piece of every second skewer is green.
 */
const grill = (scene: Scene) =>
  shape('M74 262H326L300 344H100Z', '#3b3433') +
  row(5, (index) => circle(120 + index * 40, 278, 15, index % 2 ? '#ff7a3d' : '#ffb04d')) +
  stroke('M64 262H336', '#7b7371', 9) +
  row(4, (index) =>
    moved(
      100 + index * 60,
      0,
      stroke('M8 176V276', '#d9b27a', 5) +
        row(3, (piece) => box(-10, 182 + piece * 25, 36, 21, piece === 1 && index % 2 ? '#8fbf5a' : '#a5552f', 7)) +
        faint(0.4, stroke('M-2 190h18M-2 240h18', '#fff', 3)),
    ),
  ) +
  steam(150, 160, 0.44) +
  steam(246, 150, 0.44) +
  box(0, 390, 400, 10, scene.tint(40));

/**
 * The tomatoes and their gleams are drawn around the origin, so each listed pair is simply a
 * tomato's centre.
 */
const pasta = (scene: Scene) =>
  plate(142, scene.tint(84)) +
  shape('M112 314Q108 238 200 226T288 314Q200 336 112 314Z', '#f2c766') +
  stroke(
    'M126 306q10 -52 74 -64M146 314q8 -48 66 -58t64 40M176 318q0 -34 40 -38t44 28M128 288q40 -46 118 -26',
    '#dca340',
    4,
  ) +
  at(
    [
      [166, 262],
      [232, 272],
      [198, 296],
    ],
    circle(0, 0, 15, '#d9483b') + faint(0.5, circle(-5, -5, 4, '#fff')),
  ) +
  shape('M196 236q-6 -30 24 -34q8 30 -24 34zM194 236q-26 -6 -26 -30q28 0 26 30z', '#4f9a4b') +
  stroke('M330 336L352 214M344 214l-3 24M360 216l-7 24', '#8f9aa0', 6);

/**
 * The sauce is painted after the rice and overlaps its right side from x = 196. The boxes start at
 * minus half their size, (-15, -11) for 30 by 22, so that the listed places are their centres.
 */
const curry = (scene: Scene) =>
  plate(144, scene.tint(90)) +
  shape('M70 318Q90 232 176 250Q214 262 206 320Q130 338 70 318Z', '#fffdf6') +
  shape('M196 254Q300 238 330 318Q260 340 190 324Q212 290 196 254Z', '#a85e22') +
  at(
    [
      [242, 282],
      [284, 304],
    ],
    box(-15, -11, 30, 22, '#ef8a35', 7),
  ) +
  at(
    [
      [226, 306],
      [272, 276],
    ],
    box(-14, -11, 28, 21, '#f2cf7a', 7),
  ) +
  at(
    [
      [252, 306],
      [300, 286],
    ],
    circle(0, 0, 7, '#6fa64c'),
  ) +
  at(
    [
      [116, 268],
      [134, 262],
      [124, 278],
    ],
    circle(0, 0, 8, '#cf3b3b'),
  ) +
  steam(220, 232);

/**
 * Built from the bottom bun upwards, each layer overlapping the one below. The seeds use the
 * remainders by 5 and 3 for column and row, which do not repeat a place before the fifteenth: seed
 * 7 lies at x = 146 + 2 × 27 = 200 and y = 168 + 15 = 183.
 */
const burger = (scene: Scene) =>
  plate(134, scene.tint(50)) +
  box(114, 282, 172, 36, '#d9974c', 16) +
  box(108, 256, 184, 30, '#6b3b26', 14) +
  shape('M104 250H296L270 274L240 252L200 282L160 252Z', '#fcc53f') +
  box(112, 232, 176, 18, '#e0503f', 9) +
  shape('M102 234q12 -14 26 0t26 0t26 0t26 0t26 0t26 0t26 0t12 0v-14H102z', '#7dba50') +
  shape('M112 220Q116 142 200 140T288 220Z', '#dd9b4f') +
  row(9, (index) => oval(146 + (index % 5) * 27, 168 + (index % 3) * 15, 5, 3, '#fff0cf')) +
  stroke('M200 142V98', '#b07a43', 5) +
  shape('M200 98h40l-10 12l10 12h-40z', scene.tint(56));

/**
 * The three at the back are listed before the two in front, which have to overlap them.
 */
const dumplings = (scene: Scene) =>
  row(2, (tier) => box(94, 284 + tier * 30, 212, 28, tier ? '#b98045' : '#cf9857', 6)) +
  stroke('M94 298H306M94 328H306', '#8f5d2e', 3) +
  oval(200, 284, 106, 22, '#e2b577') +
  at(
    [
      [146, 262],
      [202, 254],
      [258, 262],
      [174, 278],
      [230, 278],
    ],
    shape('M-30 8Q-30 -24 0 -28T30 8Q0 22 -30 8Z', '#fffaf0') +
      stroke('M-12 -14q8 -8 12 -12M0 -26q6 6 14 12M0 -26v14', '#dccdb5', 3),
  ) +
  steam(150, 218) +
  steam(224, 212) +
  moved(304, 296, oval(26, 26, 34, 11, scene.tint(44)) + oval(26, 22, 25, 7, '#5a2d1c'));

/**
 * The two sides mirror each other about x = 200, so matching x values add up to 400: the second
 * leg ends at 76 and 324. Change both halves together. Legs and arms start inside the body's oval,
 * which is painted later and hides the joints.
 */
const crab = (scene: Scene) =>
  plate(146, scene.tint(88)) +
  row(3, (leg) =>
    stroke(
      `M132 ${282 + leg * 10}Q${92 - leg * 8} ${250 + leg * 18} ${70 + leg * 6} ${300 + leg * 6}M268 ${282 + leg * 10}Q${308 + leg * 8} ${250 + leg * 18} ${330 - leg * 6} ${300 + leg * 6}`,
      '#d9452f',
      10,
    ),
  ) +
  stroke('M136 260Q92 236 96 196M264 260Q308 236 304 196', '#e4563c', 14) +
  shape('M76 200Q70 150 104 148Q98 170 108 176Q120 162 124 160Q134 190 104 208Z', '#e4563c') +
  shape('M324 200Q330 150 296 148Q302 170 292 176Q280 162 276 160Q266 190 296 208Z', '#e4563c') +
  oval(200, 276, 86, 48, '#e4563c') +
  faint(0.3, oval(186, 254, 46, 14, '#fff')) +
  at(
    [
      [176, 226],
      [224, 226],
    ],
    stroke('M0 8V-8', '#c23a27', 5) + circle(0, -12, 7, '#2a1815'),
  );

/**
 * The lower row of four is listed first, so that the upper three rest on it. The nested `at` puts
 * two green flecks on every ball. The boat's front edge follows the balls to hide their
 * undersides.
 */
const takoyaki = (scene: Scene) =>
  shape('M66 290H334L304 346H96Z', '#d9a868') +
  at(
    [
      [124, 276],
      [184, 276],
      [244, 276],
      [294, 280],
      [154, 244],
      [214, 244],
      [266, 248],
    ],
    circle(0, 0, 31, '#c77a37') +
      shape('M-27 -14Q0 -44 27 -14Q20 2 8 -6T-10 -4T-27 -14Z', '#6a2e1b') +
      stroke('M-16 -18l10 -8M0 -22l10 2', '#fff2cf', 4) +
      at(
        [
          [-8, -12],
          [10, -14],
        ],
        circle(0, 0, 3, '#5da04a'),
      ),
  ) +
  shape('M60 290H340L334 304H66Z', '#efc98f') +
  stroke('M216 232L262 138', '#f0dcae', 6) +
  steam(150, 200) +
  box(150, 316, 100, 12, scene.tint(52), 6);

/**
 * Paints its own shelf and counter. The bottles end at 60 + 20 + 76 = 156, exactly the shelf's
 * top, and the counter fills the picture from y = 322 down to 400.
 */
const cocktail = (scene: Scene) =>
  row(6, (index) =>
    moved(
      28 + index * 62,
      60,
      box(0, 20, 30, 76, scene.tint(28 + (index % 3) * 9), 6) +
        box(9, 0, 12, 24, scene.tint(24)) +
        box(4, 46, 22, 20, '#e9dcc0'),
    ),
  ) +
  box(0, 156, 400, 7, scene.tint(44)) +
  box(0, 322, 400, 78, '#6d4030') +
  faint(0.4, box(0, 322, 400, 5, '#fff')) +
  faint(0.25, circle(200, 232, 128, scene.tint(70))) +
  shape('M112 190H236L174 272Z', '#f4fbfb') +
  shape('M126 204H222L174 266Z', scene.tint(62)) +
  stroke('M174 268V326M146 330H202', '#eaf4f4', 6) +
  circle(222, 188, 20, '#f6b23c') +
  circle(222, 188, 14, '#ffdf8f') +
  box(252, 226, 62, 104, 'rgba(240,250,250,.85)', 8) +
  box(258, 250, 50, 74, '#e49a3a', 6) +
  at(
    [
      [268, 262],
      [286, 280],
    ],
    box(0, 0, 20, 20, 'rgba(255,255,255,.6)', 4),
  );

/**
 * The red stripe and the peas lie on top of the egg, so they must stay after it.
 */
const omelette = (scene: Scene) =>
  plate(150, scene.tint(92)) +
  oval(196, 318, 122, 17, '#8a3f22') +
  shape('M84 312Q104 226 196 224T308 312Q196 336 84 312Z', '#f8cb4a') +
  faint(0.5, stroke('M116 282Q134 246 176 240', '#fff3b8', 8)) +
  shape('M170 228Q200 218 228 229Q236 262 226 284T232 322Q204 330 180 322Q190 300 176 280T170 228Z', '#d6382b') +
  faint(0.45, stroke('M188 240q-2 18 4 32', '#fff', 4)) +
  at(
    [
      [196, 220],
      [208, 217],
      [203, 226],
    ],
    circle(0, 0, 6, '#5aa04a'),
  ) + // prettier-ignore
  at(
    [
      [312, 300],
      [326, 308],
      [308, 312],
    ],
    circle(0, 0, 12, '#4f9a4b'),
  ) + // prettier-ignore
  circle(82, 316, 12, '#e5484d') +
  steam(236, 208);

/**
 * `satisfies` checks every entry and still keeps the exact keys, which a plain `Record<string,
 * Drawing>` annotation would lose. The keys differ from the functions' names in places: `coffee`
 * draws `cup` and `ice` draws `parfait`.
 */
export const DISHES = {
  coffee: onTable(cup),
  cake: onTable(cake),
  dango: onTable(dango),
  bread: onTable(bread),
  ice: onTable(parfait),
  tray: onTable(tray),
  sushi: onTable(sushi),
  ramen: onTable(ramen),
  grill: onTable(grill),
  pasta: onTable(pasta),
  curry: onTable(curry),
  burger: onTable(burger),
  dumpling: onTable(dumplings),
  crab: onTable(crab),
  takoyaki: onTable(takoyaki),
  omelette: onTable(omelette),
  cocktail: { place: 'dim', draw: cocktail },
} satisfies Record<string, Drawing>;
