/*
 * Answers the addresses of a small map site with whole HTML pages. Each route picks places from
 * the shared list and hands `mapPage` the text for the search field, the places to pin and the
 * markup of the panel below the map. `mapPage` puts these around the fixed drawing, styles and
 * script. That script tells the parent window the page's address and turns searches and clicks on
 * links into new requests, which come back to the same routes.
 */
import { MAP_SITE_PLACES, mapSitePath, type MapSitePlace } from './data/mapSitePlaces';
import type { Router } from './http';
import { html } from './page';

/** Stands in for the map site that places are taken from. Only the forms of its addresses matter to the app. */
export function registerMapSite(router: Router) {
  // Words travel with plus signs for spaces, so "tokyo+tower" is read as "tokyo tower". A part
  // that is absent counts as empty text.
  const wordsOf = (part = '') => part.replaceAll('+', ' ');
  // Pins nothing and lists all places. It also answers a place address whose words match no entry.
  const start = () => mapPage('', [], list('おすすめの場所 · Places to try', MAP_SITE_PLACES));
  router.on('GET', '/maps', start);
  router.on('GET', '/maps/', start);

  router.on('GET', '/maps/search/{words}/*', (_, path) => {
    const query = wordsOf(path.words);
    // Name and address are compared as one text, so a query may run from the end of the name into
    // the address. Case doesn't matter, and an empty query finds every place.
    const found = MAP_SITE_PLACES.filter(({ name, address }) =>
      `${name} ${address}`.toLowerCase().includes(query.toLowerCase()),
    );
    return found.length > 0
      ? mapPage(query, found, list('検索結果 · Results', found))
      : mapPage(query, [], list('見つかりません · Nothing found. Try one of these', MAP_SITE_PLACES));
  });

  router.on('GET', '/maps/place/{words}/*', (_, path) => {
    // Unlike the search, this needs the exact `words` of a place, upper and lower case included.
    const place = MAP_SITE_PLACES.find(({ words }) => words === wordsOf(path.words));
    if (!place) return start();
    return mapPage(
      place.name,
      [place],
      html`<h1>${place.name}</h1>
        <p>${place.address}</p>`,
    );
  });
}

const link = (place: MapSitePlace) =>
  html`<a href="${mapSitePath(place)}"><b>${place.name}</b><small>${place.address}</small></a>`;

/**
 * `link` returns finished markup, so it is joined on with `+`. Inside the `html` template its tags
 * would be escaped and show as text.
 */
const list = (title: string, places: MapSitePlace[]) => html`<h2>${title}</h2>` + places.map(link).join('');

/** The same few blocks stand for every town; several pins keep apart by their place in the list. */
function pin(place: MapSitePlace, index: number) {
  // x stays within 70 to 329 and y within 175 to 254 of the 400 square. Index 0 lands at (200,
  // 215), index 1 at (297, 188).
  const [x, y] = [200 + ((index * 97 + 130) % 260) - 130, 215 + ((index * 53 + 40) % 80) - 40];
  if (place.isArea)
    return `<circle cx="${x}" cy="${y}" r="60" fill="#e84e4618" stroke="#e84e46" stroke-dasharray="4"/>`;
  // The drop's tip is at 0,0, so the translation puts the tip, not the head, on the spot.
  return html`<a href="${mapSitePath(place)}" aria-hidden="true" tabindex="-1"
    ><g transform="translate(${x} ${y})">
      <path d="M0 0q-13-16-13-25a13 13 0 0 1 26 0q0 9-13 25" fill="#e84e46" /><circle
        cy="-25"
        r="4.5"
        fill="#fff"
      /> </g
  ></a>`;
}

const TOWN = `<rect width="400" height="400" fill="#f1eee6"/>
  <path d="M250 60l130-14 12 104-128 14zM20 290l96-10 10 90-96 10z" fill="#cde8c5"/>
  <path d="M60-10q50 110-10 190t-70 60M400 250q-120 20-150 160" fill="none" stroke="#b5ddf2" stroke-width="26"/>
  <path d="M0 82l400-44M0 138l250-27M0 284l400-44M0 344l400-44M92 0l44 400M236 0l44 400M320 165l26 235" fill="none" stroke="#fff" stroke-width="6"/>
  <path d="M0 204l400-44M160 0l44 400" fill="none" stroke="#fbe3a3" stroke-width="11"/>`;

const STYLE = `* { box-sizing: border-box }
  body { display: flex; flex-direction: column; height: 100vh; margin: 0; font: 15px/1.4 system-ui, sans-serif; color: #2c2b2b }
  header { position: fixed; inset: 12px 12px auto; display: flex; border-radius: 24px; background: #fff; box-shadow: 0 1px 5px #0004 }
  input, button { padding: 12px 16px; border: 0; border-radius: 24px; background: none; font: inherit }
  input { flex: 1; min-width: 0 } button { color: #1a6fc9; font-weight: bold; cursor: pointer }
  svg { flex: 1; width: 100%; min-height: 0 }
  main { max-height: 58vh; padding: 4px 16px 84px; overflow: auto; box-shadow: 0 -1px 5px #0003 }
  main a { display: grid; padding: 9px 0; border-top: 1px solid #eee; color: inherit; text-decoration: none }
  h1 { margin: 14px 0 4px; font-size: 21px } h2 { font-size: 12px } h2, p, small { color: #6e6c6c } p { margin: 0 }`;

/**
 * A page in a frame has to tell its address itself. It moves by `replace`, or each page would use up a press of the
 * browser's back button; and it has no form, which a sandboxed frame may not send.
 */
const SCRIPT = `parent.postMessage({ address: location.href }, '*');
  const field = document.querySelector('input');
  function search() {
    const words = encodeURIComponent(field.value.trim()).replaceAll('%20', '+');
    location.replace(words ? '/maps/search/' + words + '/@35.6812,139.7671,12z' : '/maps');
  }
  field.onkeydown = (event) => void (event.key === 'Enter' && !event.isComposing && search());
  document.querySelector('button').onclick = search;
  for (const link of document.querySelectorAll('a')) {
    link.onclick = (event) => (event.preventDefault(), location.replace(link.getAttribute('href')));
  }`;

/**
 * `query` is plain text and gets escaped here, but `panel` goes in as it is and must already be
 * markup. The script stands last because it looks up the field, the button and the links as soon
 * as it runs.
 */
function mapPage(query: string, pinned: MapSitePlace[], panel: string) {
  const field = html`<input
    type="search"
    aria-label="地図を検索"
    placeholder="ここで検索 · Search here"
    value="${query}"
  />`;
  const body = `<!doctype html>
<html lang="ja">
  <meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <title>Map</title>
  <style>${STYLE}</style>
  <header>${field}<button>検索</button></header>
  <svg viewBox="0 0 400 400" preserveAspectRatio="xMidYMid slice">${TOWN}${pinned.map(pin).join('')}</svg>
  <main>${panel}</main>
  <script>${SCRIPT}</script>
</html>`;
  return new Response(body, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
