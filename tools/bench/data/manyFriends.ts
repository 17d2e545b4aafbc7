import { TRAVELLERS } from '../../../local/data/crowd';
import { newPerson } from '../../../local/data/people';

const friend = (index: number) => newPerson(10_000 + index, { name: `旅人${index}`, ties: ['followed'], wishes: 5 });

TRAVELLERS.push(...Array.from({ length: 1000 }, (_, index) => friend(index)));
