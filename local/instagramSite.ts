/*
 * Serves a small imitation of the site's feed, post pages and embeds. A post's path from
 * `postPath` ties them together: the feed's button copies it, the embed markup carries it as the
 * permalink, and the embed script extends it to the address of the framed view. Pages share one
 * shell, `sitePage`, while the embed script is served on its own for other pages to load.
 */
import { firstIgSpots } from './data/igSpots';
import { FEED, type Post, postOf } from './data/instagramPosts';
import type { Router } from './http';
import { html } from './page';

const SITE = '/outside/instagram';

/**
 * A reel with code `abc` gives `/outside/instagram/reel/abc/`. The closing slash matters, because
 * the embed script appends to this path directly.
 */
export const postPath = ({ code, isReel }: Post & { isReel?: true }) => `${SITE}/${isReel ? 'reel' : 'p'}/${code}/`;

/** Stands in for Instagram: posts whose links can be copied, and the script that their embeds load. */
export function registerInstagramSite(router: Router) {
  for (const path of [SITE, `${SITE}/`]) router.on('GET', path, () => feedPage(FEED));
  for (const kind of ['p', 'reel']) {
    router.on('GET', `${SITE}/${kind}/{code}/*`, ({ url }, { code = '' }) => {
      // Posts of the spots take precedence; `postOf` is asked only when none has this code.
      const post = firstIgSpots(0).find((spot) => spot.post.code === code)?.post ?? postOf(code);
      // The wildcard route covers both views: `/p/abc/` shows the post with its copy button,
      // `/p/abc/embed/captioned/` the bare version for a frame.
      return url.includes('/embed/') ? sitePage(embedded(post)) : feedPage([post]);
    });
  }
  router.on('GET', `${SITE}/embed.js`, () => new Response(EMBED, { headers: { 'content-type': 'text/javascript' } }));
}

/** As on the real site, the markup is little more than a link until the script has made a post of it. */
export const embedMarkup = (origin: string, post: Post) =>
  html`<blockquote class="instagram-media" data-instgrm-permalink="${origin}${postPath(post)}">
      <a href="${origin}${postPath(post)}">${post.author}</a>
    </blockquote>
    <script async src="${origin}${SITE}/embed.js"></script>`;

/**
 * Runs once per load, so a blockquote added later stays a plain link until the script is loaded
 * again.
 */
const EMBED = `for (const post of document.querySelectorAll('blockquote.instagram-media')) {
  const frame = Object.assign(document.createElement('iframe'), { src: post.dataset.instgrmPermalink + 'embed/captioned/' });
  frame.style = 'width:100%;height:640px;border:1px solid #ddd;border-radius:8px;background:#fff';
  post.replaceWith(frame);
}`;

/**
 * The `clip-path` on hidden pictures cuts off the blur where it would spill over the edges.
 */
const STYLE = `body { max-width: 420px; margin: auto; font: 15px/1.5 system-ui, sans-serif; color: #262626 }
  h1 { margin: 16px; font-size: 18px } article { padding-bottom: 8px; border-top: 1px solid #ddd } p { margin: 12px 16px }
  img { display: block; width: 100%; aspect-ratio: 4 / 3; object-fit: cover } .hidden { filter: blur(12px) grayscale(1); clip-path: inset(0) }
  button { padding: 8px 16px; border: 1px solid #ccc; border-radius: 20px; background: #fff; font: inherit; cursor: pointer }`;

/**
 * The button holds just a path; the origin is added on the click, so the link fits whatever host
 * served the page. The label changes after the copy has succeeded.
 */
const SCRIPT = `for (const button of document.querySelectorAll('button')) {
  button.onclick = async () => {
    await navigator.clipboard.writeText(location.origin + button.value);
    button.textContent = 'コピーしました · Now go back to the app';
  };
}`;

const article = (post: (typeof FEED)[number]) =>
  html`<article>
    <p><b>${post.author}</b> ${post.isReel ? '· リール Reel' : ''}</p>
    <img src="/pictures/${post.picture}" alt="" class="${post.hidden ? 'hidden' : ''}" />
    <p>${post.caption}</p>
    <p><button value="${postPath(post)}?igsh=copied">リンクをコピー · Copy link</button></p>
  </article>`;

/**
 * The link opens a new tab, as following it inside the frame would replace the embed.
 */
const embedded = (post: Post) =>
  html`<p>
      <a href="${postPath(post)}" target="_blank"><b>${post.author}</b></a>
    </p>
    <img src="/pictures/${post.picture}" alt="投稿の写真" />
    <p>${post.caption}</p>`;

/**
 * The script comes after the articles because it looks for the buttons as soon as it runs.
 * `join('')` avoids the commas that an array would put between them.
 */
const feedPage = (posts: typeof FEED) =>
  sitePage(`<h1>投稿 · Posts</h1>${posts.map(article).join('')}<script>${SCRIPT}</script>`);

/**
 * Inserts `content` as it is, so callers must pass finished markup.
 */
function sitePage(content: string) {
  const body = `<!doctype html>
<html lang="ja">
  <meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <title>Posts</title>
  <style>${STYLE}</style>
  ${content}
</html>`;
  return new Response(body, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
