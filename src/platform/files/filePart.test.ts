import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { filePart } from './filePart';

jest.mock('expo-file-system', () => ({
  File: function (address: string) {
    return { bytes: async () => new TextEncoder().encode(`content of ${address}`) };
  },
}));

test("a phone's request carries the file itself", async () => {
  const part = await filePart({ uri: 'file:///1.jpg', type: 'image/png', name: 'proof.png' });
  const form = { entries: () => [['attachment', part]] } as unknown as FormData;
  const { body } = await convertFormDataAsync(form, 'boundary');
  expect(new TextDecoder().decode(body)).toContain(
    'content-disposition: form-data; name="attachment"; filename="proof.png"\r\n' +
      'content-type: image/png\r\n\r\ncontent of file:///1.jpg\r\n--boundary--',
  );
});
