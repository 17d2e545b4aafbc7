import { PLAYLISTS } from '../../../local/data/playlists';

// The first ones are those of Shibuya, which the railway serves.
PLAYLISTS.push(...Array.from({ length: 170 }, (_, index) => ({ ...PLAYLISTS[index % 8]!, id: 500_000 + index })));
