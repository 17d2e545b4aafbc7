/*
 * Holds the look of each campaign's poster and draws pictures from it. `keyVisual` and
 * `campaignCard` take the same poster and the same three-part title, so a change to a scene or
 * colour shows in both. The food battle and the discs are pictures of their own that need no
 * poster. `versus` and `animeTitle` are mere markup, to be placed on a sheet by whoever uses them.
 */
import { DISHES } from '../dishes';
import { blossom, elder, frulan } from '../figures';
import type { Hour } from '../lights';
import { lowered, SCENES } from '../scenes';
import { at, box, faint, moved, row, shape, turned } from '../shapes';
import { framed, lettering, type Sheet, sheet, view } from '../sheet';
import { SIGHTS } from '../sights';

/** A partner's look, which its key visual and its card on the campaign list share. */
interface Poster {
  /** A square of 400 with a free sky. */
  scene: () => string;
  /** Dark enough for white lettering. */
  colour: string;
  /**
   * On the key visual this affects the two title lines only; on the card it reaches the line above
   * them too.
   */
  serif?: boolean;
}

/** A short line above the title, and the title's two lines. */
export type Title = [above: string, first: string, second: string];

/**
 * Most posters are one drawing under one light, and this saves writing out the function. Hour and
 * hue go by position, so a poster that changes just the hue must name the hour as well, as
 * `tessaly` does with 'noon' and 4.
 */
const of = (drawing: Parameters<typeof view>[0], colour: string, hour: Hour = 'noon', hue = 204): Poster => ({
  scene: () => view(drawing, hour, hue, 3),
  colour,
});

/**
 * Placed for the 400 square of a scene and kept to its left and right, away from the middle where
 * the title goes.
 */
const petals = at([[36, 196], [366, 178, 0.8], [70, 238, 0.6], [336, 232, 0.55]], blossom('#fbd3dc', '#e58aa8')); // prettier-ignore

export const POSTERS = {
  velora: of(SCENES.island, '#12808a'),
  siluna: of(SCENES.harbour, '#1b4a86'),
  zendra: of(SCENES.waterfront, '#14634a', 'morning'),
  merova: { scene: () => view(lowered(SIGHTS.temple), 'evening', 350) + petals, colour: '#7c2230', serif: true },
  hanabi: { ...of(SCENES.fireworks, '#27307a', 'night'), serif: true },
  dravel: of(lowered(SIGHTS.street, 0.95), '#cf2f2f', 'morning', 40),
  corvith: of(SCENES.coast, '#1d74a8', 'morning'),
  frulan: of(SCENES.sprites, '#d9568a'),
  selvaro: of(SIGHTS.mountain, '#3b5ba5', 'morning'),
  belmor: of(SIGHTS.lantern, '#b86e00', 'evening', 18),
  dunmere: of(SIGHTS.street, '#7a4a9a', 'evening', 268),
  tessaly: of(DISHES.ramen, '#1c1a1f', 'noon', 4),
} satisfies Record<string, Poster>;

/** The title keeps clear of the status bar and the back button. */
export function keyVisual({ scene, colour, serif }: Poster, height: number, [above, first, second]: Title): Sheet {
  // Height beyond 412 is shared equally above and below the lettering: 500 would move it down by
  // 44. A lower picture, such as one of 401, would give -5.5 and is held at 0, so the title never
  // moves up.
  const top = Math.max(0, (height - 412) / 2);
  // Both title lines use the same settings. A width of 330 centred on 195 leaves 30 free at each
  // side.
  const title = { size: 36, outline: colour, serif, room: 330 };
  return sheet(
    390,
    height,
    framed([0, 0, 390, height], scene()),
    box(85, top + 56, 220, 25, colour, 12.5),
    lettering(195, top + 73, above, { size: 13, room: 200 }),
    lettering(195, top + 122, first, title),
    lettering(195, top + 164, second, title),
  );
}

/** The lettering keeps below the corner in which the app puts its "ended" badge. */
export function campaignCard({ scene, colour, serif }: Poster, [above, first, second]: Title): Sheet {
  // From x = 16 a width of 158 ends at 174. The coloured shape's curved edge lies beyond 184 at
  // the height of all three lines, so they stay on the colour.
  const line = { anchor: 'start', room: 158, serif } as const;
  return sheet(
    358,
    180,
    framed([158, 0, 200, 180], scene(), { middle: 240 }),
    shape('M0 0H176Q206 90 170 180H0Z', colour),
    faint(0.25, shape('M176 0Q206 90 170 180H178Q214 90 184 0Z', colour)),
    lettering(16, 66, above, { ...line, size: 12, fill: '#ffeeb0' }),
    lettering(16, 98, first, { ...line, size: 25 }),
    lettering(16, 130, second, { ...line, size: 25 }),
  );
}

/**
 * Drawn around 0,0 and tilted about that point, so it can be moved anywhere without its slant
 * shifting it.
 */
export const versus = turned(0, 0, -8, lettering(0, 18, 'VS', { size: 52, fill: '#ffd83d', outline: '#1c1a1f', weight: 900 })); // prettier-ignore

export function foodBattle(): Sheet {
  // Sixteen steps of 22.5 degrees make a full turn. The rays are 320 long, while the farthest
  // corner is about 250 from their centre, so they run past the edges on all sides.
  const rays = row(16, (ray) => turned(195, 150, ray * 22.5, shape('M0 0L-30 -320H30Z', '#fff')));
  const city = { size: 25, outline: '#1c1a1f' };
  return sheet(
    390,
    306,
    box(0, 0, 390, 306, '#d20c13'),
    shape('M0 0H220L170 306H0Z', '#174a90'),
    faint(0.09, rays),
    lettering(195, 92, 'グルメ三番勝負', { size: 40, outline: '#1c1a1f', serif: true, weight: 900 }),
    lettering(82, 150, 'アストビー', city),
    lettering(304, 150, 'レリン', city),
    moved(195, 142, versus),
    ...[DISHES.omelette, DISHES.ramen, DISHES.bread].map(
      (dish, index) =>
        box(22 + index * 119, 180, 108, 108, '#fff', 54) +
        framed([26 + index * 119, 184, 100, 100], moved(-40, -90, view(dish, 'noon', 34), 1.25), { round: 50 }),
    ),
  );
}

/**
 * `y` is the line on which the large name stands; the small line stands one `size` above it. At
 * 186 with size 84 the small line is at 102, about 23 high.
 */
export const animeTitle = (x: number, y: number, size: number) =>
  lettering(x, y - size, 'TVアニメ', { size: size / 3.6, outline: '#d9568a' }) +
  lettering(x, y, 'Frulan', { size, outline: '#d9568a', weight: 900 });

export function discs(): Sheet {
  // Drawn around its own centre, so that `turned` can tilt the case about its middle and then set
  // it down by that point.
  const cover = (colour: string, figure: string, volume: number) =>
    box(-56, -78, 112, 156, '#3a6fc4', 6) +
    box(-52, -64, 104, 138, colour, 2) +
    moved(0, 62, figure, 0.72) +
    lettering(0, -36, `Frulan ${volume}`, { size: 19, outline: '#d9568a' });
  return sheet(
    358,
    259,
    box(0, 0, 358, 259, '#ffe9f0', 12),
    turned(112, 108, -6, cover('#d8f1fb', frulan('#ffb3c9'), 1)),
    turned(246, 108, 6, cover('#fff4cf', elder, 2)),
    lettering(179, 234, 'Blu-ray＆DVD 全2巻 発売中', { size: 21, fill: '#b23a6b' }),
  );
}
