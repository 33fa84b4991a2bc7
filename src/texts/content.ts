export const content = {
  EbookDownload: 'Download Ebook',
};
