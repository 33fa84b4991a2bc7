import { formatCommissionName, formatEmail, maskEmail, maskPhoneNumber, phoneTrimmer } from './masks';
import {
  accountText,
  capitalizeFirstLetter,
  capitalizeFirstLetterString,
  checkJsonString,
  joinTexts,
  removeSpecialCars,
  truncate,
} from './texts';

test.each([
  [maskEmail('johndoe@mail.test'), 'johnxxx@mail.test'],
  [maskEmail('jo@mail.test'), 'xxx@mail.test'],
  [maskEmail('nobody'), 'nobody'],
  [maskEmail('@mail.test'), '@mail.test'],
  [formatEmail('johndoe@mail.test'), 'joh***@mail.test'],
  [formatEmail(''), undefined],
  [maskPhoneNumber('0812-3456-7890'), '62xxxxxxx7890'],
  [maskPhoneNumber('+62 812 3456 7890'), '62xxxxxxx7890'],
  [maskPhoneNumber('62'), '62'],
  [phoneTrimmer('081208120812'), '0812****0812'],
  [formatCommissionName('Budiman'), 'Budi***'],
  [formatCommissionName('Bu'), '***'],
  [truncate('QIVA Mobile', 4), 'QIVA...'],
  [truncate('QIVA', 4), 'QIVA'],
  [capitalizeFirstLetter('buy  limit\norder'), 'Buy  Limit\nOrder'],
  [capitalizeFirstLetterString('buy limit'), 'Buy limit'],
  [accountText([700201, 'Standard'], 'USD'), '700201 - Standard (USD)'],
  [accountText([700201, undefined], null), '700201'],
  [joinTexts(', ', '', 0, null, false, 'Lot'), '0, Lot'],
  [removeSpecialCars('  symbol_detail/  (new)! '), 'symbol_detail new'],
  [checkJsonString('[]'), true],
  [checkJsonString('abc'), false],
])('%j reads %j', (shown, expected) => {
  expect(shown).toBe(expected);
});
