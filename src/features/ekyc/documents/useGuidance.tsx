import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import { pop } from '@/services/navigation';
import { useHeader } from '@/ui/page/useHeader';
import { PhotoGuidance } from '../shared/PhotoGuidance';
import type { CardNames, documentAnalytics } from './documentAnalytics';

/** The photo guidance of a page of document cards, and that page's header. */
export const useGuidance = (analytics: ReturnType<typeof documentAnalytics>) => {
  const [shown, setShown] = useState<{ item?: DocumentItem; title?: string; visit: number }>({ visit: 0 });
  const { item, title, visit } = shown;
  const close = () => setShown((before) => ({ ...before, item: undefined }));
  useHeader({ title: 'Foto Dokumen', backFunction: item ? close : () => pop() });

  return {
    open: (card: DocumentItem, { page, guidance }: CardNames) =>
      setShown((before) => ({
        item: { ...card, mixpanelTrack: page },
        title: guidance ?? before.title,
        visit: before.visit + 1,
      })),
    close,
    /** Renders nothing while it is closed. */
    render: (onPhoto: (photo: UploadFile, card: DocumentItem) => void) =>
      item && (
        <PhotoGuidance
          key={visit}
          item={item}
          guidanceTitle={title}
          nationality={analytics.applicant}
          trackOpenCamera={() => analytics.page(item.mixpanelTrack)}
          handleImgData={onPhoto}
          handleCancel={close}
        />
      ),
  };
};
