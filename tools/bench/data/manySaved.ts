import { igState, newIgEvaluation } from '../../../local/backend/igSpots';
import { evaluate, newId } from '../../../local/backend/state';
import { KYOTO_IG_SPOT } from '../../../local/data/igSpots';
import { DEMO_ID } from '../../../local/data/people';
import { SPOTS } from '../../../local/data/spots';

// The catalogue is too small for a thousand: Instagram spots make up the rest.
for (const { id } of SPOTS.slice(0, 700)) Object.assign(evaluate(DEMO_ID, id), { like_type: 1, visited: false });

for (let id = 10_000; id < 10_300; id++) {
  igState.spots.push({ ...KYOTO_IG_SPOT, id, user_id: DEMO_ID });
  igState.evaluations.push({ ...newIgEvaluation(newId(), DEMO_ID, id), like_type: 1 });
}
