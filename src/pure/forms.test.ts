import {
  findCurrentAgreementStep,
  findValueFromId,
  getProfileAttributeDisabled,
  getProfileAttributeValue,
  getYesNoAttributeValue,
  mapAttributesToForm,
} from './forms';
import { arrayToForm, toFormData } from './uploads';

const profile = {
  attributes: { children: { value: 0 }, married: { value: 1, is_readonly: 1 }, smoker: { value: '1' } },
};

test.each([
  [getProfileAttributeValue('married', profile), 1],
  [getProfileAttributeValue('children', profile), 0],
  [getProfileAttributeValue('missing', profile), '-'],
  [getProfileAttributeDisabled('married', profile), 1],
  [getProfileAttributeDisabled('children', profile), false],
  [getYesNoAttributeValue('married', profile), 'Ya'],
  [getYesNoAttributeValue('children', profile), 'Tidak'],
  [getYesNoAttributeValue('smoker', profile), '-'],
  [findValueFromId('3', [{ id: '3', name: 'BCA' }]), 'BCA'],
  [findValueFromId(3, [{ id: '3', name: 'BCA' }]), '-'],
  [findValueFromId('014', [{ id: 3, code: '014', name: 'BCA' }], 'code'), 'BCA'],
  [findCurrentAgreementStep(3, 0), 0.5],
  [findCurrentAgreementStep(3, 1), 0.7],
  [findCurrentAgreementStep(3, 2), 0.9],
  [findCurrentAgreementStep(1, 1), 0.9],
])('%p is %p', (result, expected) => {
  expect(result).toBe(expected);
});

test('the last of two attributes with one name counts', () => {
  const attributes = [
    { attribute: 'city', value: 1 },
    { attribute: 'city', value: 2 },
  ];
  expect(mapAttributesToForm(attributes)).toEqual({ city: 2 });
});

const names = (form: FormData) => [...form.keys()];

test('a form leaves out what is empty, in the order of the fields', async () => {
  const photo = { uri: 'file:///photo.jpg', type: 'image/jpeg', name: 'photo.jpg' };
  const form = await toFormData({
    subject: 'Deposit',
    message: '',
    department: 0,
    document_photo: photo,
    ticket: 7,
  });
  expect(names(form)).toEqual(['subject', 'document_photo', 'ticket']);
});

test('a list of entries keeps the empty ones', async () => {
  expect(
    names(
      await arrayToForm([
        { key: 'b', value: '' },
        { key: 'a', value: 0 },
      ]),
    ),
  ).toEqual(['b', 'a']);
});
