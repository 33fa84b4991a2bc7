import type { ApiReply } from '@/model/api';
import { serverText } from '@/pure/replies';
import { useSubmit } from '@/services/hooks';
import type { AlertRequest } from '@/store/general';
import { openAlert } from '@/store/overlays';
import { markListOutdated } from './outdatedList';

interface Options<Reply> {
  /** Only for a request that changes the account: the account list is out of date then. */
  successAlert?: (reply: Reply) => AlertRequest;
  /** Without a description of its own, it shows the server's text. */
  failureAlert: AlertRequest;
  onDone?: (reply: Reply) => void;
  onFailed?: () => void;
}

/**
 * A request whose result is shown in an alert, wherever the user is. The callbacks run only while the page is
 * in front.
 */
export const useAlertedRequest = <Args extends unknown[], Reply extends ApiReply>(
  send: (...args: Args) => Promise<Reply | undefined>,
  { successAlert, failureAlert, onDone, onFailed }: Options<Reply>,
) =>
  useSubmit(send, {
    perItem: true,
    skipOnlineCheck: true,
    onDone,
    onDoneUnseen: successAlert && markListOutdated,
    onError: (failure, isHere) => {
      if (isHere) onFailed?.();
      openAlert({ description: serverText(failure), ...failureAlert });
    },
    onSettled: (outcome) => {
      if (!successAlert) return;
      if (outcome.end === 'unknown') markListOutdated();
      if (outcome.end === 'done') openAlert(successAlert(outcome.reply));
    },
  });
