/*
 * Serves two routes: the service alerts as JSON and the timetable of one stop as an HTML page.
 * Nothing is stored: `departures` works out the minutes from the stop's id, the hour and the pause
 * of the kind of day, and `timetable` sets them in a grid of hours by `DAY_KINDS`. The same stop
 * therefore shows the same times on each request.
 */
import { BUS_ROUTES, BUS_STOPS, type BusStop } from './data/busLine';
import type { Router } from './http';
import { html, page } from './page';

/** The bus operator's own site: its service alerts, and a timetable for each stop. */
export function registerBusOperator(router: Router) {
  const translated = (text: string) => ({ translation: [{ language: 'ja', text }] });
  router.on('GET', '/alert', () =>
    Response.json({
      description_text: ALERTS.map(([header, ...lines]) => ({
        header_text: translated(header),
        description_text: translated(lines.map((line) => `・${line}`).join('\n')),
      })),
    }),
  );

  router.on('GET', '/timetable/{id}', (_request, { id }) => {
    // The id in the path is text, so the stop's number is turned into text as well: `04` doesn't
    // find stop 4.
    const stop = BUS_STOPS.find((one) => String(one.id) === id);
    if (!stop) return new Response(page('No such stop', []).body, { status: 404 });
    return new Response(timetable(stop), { headers: { 'content-type': 'text/html; charset=utf-8' } });
  });
}

const ALERTS: [header: string, ...lines: string[]][] = [
  ['年末年始の運行について', '12月29日から1月3日までは休日ダイヤで運行します', '丘めぐり線は最終便が30分早くなります'],
  [
    '道路工事にともなう迂回運行について',
    '元町入口は1・2番のりばを休止します',
    '臨時のりばは交差点の北側です',
    'シティループは5分ほど遅れることがあります',
    '運賃は変わりません',
    '工事の終了は、このページでお知らせします',
  ],
];

/** The colour of each kind of day, and the minutes from one bus to the next. */
export const DAY_KINDS = [
  { name: '平日', colour: '#33415c', pause: 15 },
  { name: '土曜', colour: '#1f6fc4', pause: 20 },
  { name: '日祝', colour: '#d2413a', pause: 30 },
];

/**
 * The hours from 6 to 22, one row each.
 */
const HOURS = Array.from({ length: 17 }, (_, index) => 6 + index);

/** Hours and minutes of Japan's clock, never a `Date`: they read the same wherever the machine stands. */
export function departures(stopId: number, hour: number, pause: number) {
  // Buses run half as often at 6, 21 and 22. For stop 4 with a pause of 15, the hour of 8 gives
  // 13, 28, 43 and 58, and the hour of 6 only 13 and 43.
  const every = hour < 7 || hour > 20 ? pause * 2 : pause;
  // Shifts the stops against each other. The remainder is below `pause`, so with pauses of up to
  // 30 each hour has at least one bus.
  const first = (stopId * 7) % pause;
  // The count is that of the steps that fit before minute 60: from 13 in steps of 15, 47 / 15
  // rounds up to 4. Only the first bus of a rush hour is an express.
  return Array.from({ length: Math.ceil((60 - first) / every) }, (_, index) => ({
    minute: String(first + index * every).padStart(2, '0'),
    isExpress: index === 0 && [7, 8, 17, 18].includes(hour),
  }));
}

/** Some 1,050 points high: the app shows the first 1,300, the last of them under its sheet. */
function timetable({ id, name }: BusStop) {
  // Goes through routes, not their stops, so the loop, which holds the terminal twice, is named
  // once there.
  const routes = BUS_ROUTES.filter(({ stops }) => stops.includes(id)).map(({ number }) => number.ja);
  const cell = (hour: number, pause: number) =>
    departures(id, hour, pause).map(({ minute, isExpress }) => (isExpress ? `<mark>${minute}</mark>` : minute));
  // End tags of rows and cells are left out, as HTML allows.
  const rows = HOURS.map(
    (hour) => `<tr><th>${hour}${DAY_KINDS.map(({ pause }) => `<td>${cell(hour, pause).join(' ')}`).join('')}`,
  );
  // The 17 rows of 48 and the head of 32 take at least 848 points of the height, so a change to
  // `HOURS` or the row height moves everything below.
  return `<!doctype html>
<html lang="ja">
  <meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <title>${html`${name.ja}`}</title>
  <style>
    body { font: 14px/1.5 system-ui, sans-serif; margin: 0 16px; color: #2c2b2b }
    h1 { margin: 8px 0 0; font-size: 20px } p { margin: 4px 0 12px; font-size: 12px; color: #6e6c6c }
    table { width: 100%; border-collapse: collapse } thead th { height: 32px; color: #fff }
    tbody th { width: 36px; height: 48px; background: #eef2f7 } td { padding: 0 8px; word-spacing: 3px }
    tbody tr { border-bottom: 1px solid #dde2ea } td + td { border-left: 1px solid #dde2ea }
    mark { padding: 1px 2px; border-radius: 4px; background: #ffe08a }
  </style>
  <h1>${html`${name.ja}`}</h1>
  <p>${routes.join('・')}</p>
  <table>
    <thead><tr><td>${DAY_KINDS.map(({ name: kind, colour }) => `<th style="background:${colour}">${kind}`).join('')}</thead>
    <tbody>${rows.join('')}</tbody>
  </table>
  <p><mark>黄色</mark> は急行です。時刻はすべて日本時間です。</p>
</html>`;
}
