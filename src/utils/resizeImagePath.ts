/** The address of a smaller rendition on our image host, at most `size` pixels wide and high; "ogp" for previews. */
export function resizeImagePath<Url extends string | null | undefined>(url: Url, size: number | 'ogp'): Url | string {
  if (!url) return url;
  return size === 'ogp' ? `${url}?ogp=1` : `${url}?d=${size}x${size}`;
}
