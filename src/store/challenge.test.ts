import { store } from '.';
import {
  getQobChallengeDatasSelector,
  getQobChallengeStatusSelector,
  setQobChallengeDatas,
  setQobChallengeStatus,
} from './challenge';

const shown = () => [
  getQobChallengeStatusSelector(store.getState()),
  getQobChallengeDatasSelector(store.getState()),
];

it('reads as an empty record before the first answer and after it was cleared', () => {
  expect(shown()).toEqual([{}, {}]);
  store.dispatch(setQobChallengeStatus({ status: { internal_code: 'eligible' } }));
  store.dispatch(setQobChallengeDatas({ datas: { status: 0 } }));
  expect(shown()).toEqual([{ internal_code: 'eligible' }, { status: 0 }]);
  store.dispatch(setQobChallengeStatus({ status: '' }));
  store.dispatch(setQobChallengeDatas({ datas: '' }));
  expect(shown()).toEqual([{}, {}]);
});
