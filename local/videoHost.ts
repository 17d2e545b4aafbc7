/*
 * Answers a video's embed address with one self-contained HTML page. The id in the path picks and
 * seeds a drawn scene, which goes into the page as inline SVG together with the id as its label.
 * From then on the page's own script does the work: it animates the SVG's scale, and the button
 * and the messages from the surrounding page both act on that one animation.
 */
import type { Router } from './http';
import { html } from './page';
import { framed, view } from './pictures/sheet';
import { SIGHTS } from './pictures/sights';

/**
 * Stands in for the video site's embedded player: a picture that drifts for six seconds. Like the real one it tells its
 * states (1 playing, 2 paused, 0 ended) to the page around it, once that has said that it listens, and pauses when told.
 */
export function registerVideoHost(router: Router) {
  router.on('GET', '/outside/video/embed/{id}', (_request, { id = '' }) => {
    // The character codes are added up, so one id gives the same picture each time. "abc" gives 97
    // + 98 + 99 = 294, and 294 % 3 = 0 picks the sea; "abd" gives 295 and the mountain.
    const seed = [...id].reduce((sum, character) => sum + character.charCodeAt(0), 0);
    const still = view([SIGHTS.sea, SIGHTS.mountain, SIGHTS.street][seed % 3]!, 'noon', 18, seed);
    // In the script `pause` gives true only if the film was running, so a click otherwise falls
    // through to `play`, which starts a finished film from its beginning.
    const body = `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${html`${id}`}</title>
<style>
  body { margin: 0; overflow: hidden; font: 600 13px system-ui, sans-serif; color: #fff; background: #000 }
  svg, button, p { position: fixed; margin: 0 } svg { width: 100%; height: 100% }
  p { top: 10px; left: 10px; padding: 2px 8px; border-radius: 9px; background: #0008 }
  button { inset: 0; margin: auto; width: 60px; height: 60px; border: 0; border-radius: 30px; font-size: 22px; color: #fff; background: #000a }
</style>
<svg viewBox="0 0 400 400" preserveAspectRatio="xMidYMid slice">${framed([0, 0, 400, 400], still)}</svg>
<p>${html`${id}`}</p>
<button aria-label="Play">▶&#xFE0E;</button>
<script>
  const button = document.querySelector('button');
  const film = document.querySelector('svg').animate({ scale: [1, 1.4] }, 6000);
  let listener;
  function tell(playerState) {
    button.ariaLabel = playerState === 1 ? 'Pause' : 'Play';
    button.textContent = playerState === 1 ? '❚❚' : '▶\\uFE0E';
    listener?.postMessage(JSON.stringify({ event: 'infoDelivery', info: { playerState } }), '*');
  }
  film.pause();
  film.onfinish = () => tell(0);
  const pause = () => film.playState === 'running' && (film.pause(), tell(2), true);
  button.onclick = () => pause() || (film.play(), tell(1));
  onmessage = ({ data, source }) => {
    if (String(data).includes('"listening"')) listener = source;
    if (String(data).includes('"pauseVideo"')) pause();
  };
</script>`;
    return new Response(body, { headers: { 'content-type': 'text/html; charset=utf-8' } });
  });
}
