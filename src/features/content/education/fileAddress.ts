import type { FileParts } from '@/model/content';

export const fileAddress = (file?: FileParts) => [file?.file_host, file?.file_path, file?.file_name].join('');
