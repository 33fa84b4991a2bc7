import type { ReactNode } from 'react';
import { useLiveText } from '@/platform/announce';
import type { IllustrationName } from '@/ui/illustrations';
import { AuthPage } from './AuthPage';
import { Intro } from './Intro';

interface OutcomeProps {
  picture: IllustrationName;
  title: string;
  text: string;
  accent?: boolean;
  /** The buttons, one under the other. */
  children: ReactNode;
}

/** A dark page that says how a step ended, or what the next one is for. */
export const Outcome = ({ text, children, ...intro }: OutcomeProps) => {
  useLiveText(intro.title);
  return (
    <AuthPage>
      <Intro dark {...intro}>
        {text}
      </Intro>
      {children}
    </AuthPage>
  );
};
