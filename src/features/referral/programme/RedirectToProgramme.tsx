import { useEffect } from 'react';
import { replace } from '@/services/navigation';
import { BaseLoader } from '@/ui/states/BaseLoader';

/** Replaces a page that a link has opened without its parameters. */
export const RedirectToProgramme = () => {
  useEffect(() => {
    // The navigator learns of this page only after its first effects have run.
    const timer = setTimeout(() => replace('ProgramReferral'));
    return () => clearTimeout(timer);
  }, []);
  return <BaseLoader />;
};
