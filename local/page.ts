/** Markup whose inserted values are safe to show. */
export function html(texts: TemplateStringsArray, ...values: unknown[]): string {
  const escaped = values.map((value) =>
    String(value).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`),
  );
  return String.raw({ raw: texts }, ...escaped);
}

/** A small page of the local services themselves: a title and a list. */
export function page(title: string, items: string[], language = ''): Response {
  const list = items.map((item) => `<li>${item}</li>`).join('');
  const body = `<!doctype html>
<html lang="${language}">
  <meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <title>${html`${title}`}</title>
  <style>
    body { font: 17px/1.5 system-ui, sans-serif; max-width: 34rem; margin: 3rem auto; padding: 0 1rem; color: #333 }
    ul { list-style: none; padding: 0 } li { padding: .8rem 0; border-top: 1px solid #ddd } a { color: #e0506f }
    :lang(ko) { word-break: keep-all }
  </style>
  <h1>${html`${title}`}</h1>
  <ul>${list}</ul>
</html>`;
  return new Response(body, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
