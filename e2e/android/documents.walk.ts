import { expect, test } from './phone';

test('a document is photographed and uploaded, and the video agreement opens', async ({
  phone,
  requests,
}) => {
  await phone.signIn();
  phone.navigation.push('DocumentListing', { liveAccountType: 'upgrade', nationality_type_id: 1 });
  await phone.tap('btn_document_other_1');
  await phone.tap('Ambil Foto');
  await phone.tap('btn_AmbilFoto');
  await phone.see(/^Berhasil melakukan upload/);
  expect(await requests({ path: 'upload-store' })).toHaveLength(1);

  phone.navigation.push('CreateLiveAccountFullCdd', { screen: 'PerjanjianVideo', typeAccount: 'full' });
  await phone.see('Tanggal Pernyataan');
  await phone.settle();
  expect(await requests({ path: 'v3/config' })).toContainEqual(
    expect.objectContaining({ query: { type: 'wp-video' } }),
  );
});
