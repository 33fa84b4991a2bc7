import { readFile } from 'node:fs/promises';
import { expect, test } from '../../app';
import { openTab, press, shownText } from '../../find';

/**
 * The greatest difference between two pictures, from 0 to 255. The toast at the top is left out, and the
 * pictures are shrunk to even out the edges of letters and boxes.
 */
const difference = async (one: string, other: string) => {
  const [width, height, top] = [60, 107, 20];
  const pixels = async (picture: string) => {
    const image = new Image();
    image.src = `data:image/png;base64,${picture}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d')!;
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, 0, 0, width, height);
    return context.getImageData(0, top, width, height - top).data;
  };
  const [first, second] = [await pixels(one), await pixels(other)];
  return first.reduce((most, value, index) => Math.max(most, Math.abs(value - second[index]!)), 0);
};

test('the saved profit card looks like the one on the screen', async ({ page, signInAs }) => {
  await signInAs('live');
  await openTab(page, 'Order');
  await openTab(page, 'Riwayat');
  await openTab(page, '1 Bulan Lalu');
  await page.getByRole('button', { name: 'Bagikan profit' }).first().click();
  const download = page.waitForEvent('download');
  await press(page, 'Simpan Gambar');
  const picture = await readFile(await (await download).path(), 'base64');
  await expect(shownText(page, 'Gambar Berhasil di Simpan')).toBeVisible();
  const screen = (await page.screenshot()).toString('base64');
  const source = `(${difference})('${picture}', '${screen}')`;
  expect(await page.evaluate<number>(source)).toBeLessThan(160);
  const header = Buffer.from(picture, 'base64');
  expect([header.readUInt32BE(16), header.readUInt32BE(20)], 'in any window').toEqual([1080, 1920]);
});
