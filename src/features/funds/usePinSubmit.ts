import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import type { ApiReply, Fields } from '@/model/api';
import { makeid } from '@/pure/ids';
import { getStatusToken, type PinProof } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { closeBeneath, getCurrentRoute, isOpen, navigate, push } from '@/services/navigation';
import type { PinFlow, PinSecret } from '@/services/navigation/params';
import { submitRequest } from '@/services/request/submit';
import { sessionScope, verifyPinData } from '@/services/session';
import { openNetworkAlert, showToast } from '@/store/overlays';

/** `screen` is the form's route. `signsFields` also encrypts the request's fields into the credential. */
const EVENTS = {
  WITHDRAWAL: { screen: 'WithDraw', origin: 'Withdrawal', signsFields: false },
  OVERBOOK: { screen: 'OverBook', origin: 'Overbook', signsFields: true },
} as const;

/** The pages from which the flow returns to the form. */
const PIN_PAGES = ['pinRegistration', 'forgotPin', 'pinVerifySuccess'] as const;

interface Options<Body> {
  event: keyof typeof EVENTS;
  /** The request, as the form shows it now. */
  body: Body;
  /** The server's check of the fields, before the PIN is asked for. */
  validate: (body: Body) => Promise<ApiReply | undefined>;
  /** Replaces the toast for a refused check. */
  onInvalid?: (text: string, reply: ApiReply | undefined) => void;
  send: (body: Body & PinProof) => Promise<ApiReply | undefined>;
  successText: string;
  /** Empties the form once it has been sent, or may have been, while the PIN page still covers it. */
  resetForm: () => void;
}

/**
 * Submits a request that the user confirms by PIN. The server validates it first; then the PIN page opens, or
 * the page to create a PIN. The request is sent at most once. Afterwards the user is back at the form, or at
 * its history if the request may have been carried out.
 */
export const usePinSubmit = <Body extends object>(options: Options<Body>) => {
  const { event, body, validate, onInvalid = showError } = options;
  const fields = JSON.stringify(body);
  const shownFields = useRef('');
  useEffect(() => {
    shownFields.current = fields;
    return () => {
      shownFields.current = '';
    };
  }, [fields]);

  const hasStatus = useRef(false);
  const prepare = async () => {
    hasStatus.current = false;
    const status = await getStatusToken();
    if (!status || status.status === 0) return status;
    hasStatus.current = true;
    Keyboard.dismiss();
    const reply = await validate(body);
    return reply && { ...reply, data: status.data };
  };

  return useSubmit(prepare, {
    onRefused: onInvalid,
    // This request hasn't been sent yet. But if not even the PIN status came, an earlier one may have been
    // lost too, so the notice says where to check.
    onUnknown: () => hasStatus.current || openNetworkAlert({ screen: EVENTS[event].screen }),
    onDone: ({ data }) => {
      // The form was changed or emptied during the check: the PIN would confirm what the user no longer sees.
      if (shownFields.current !== fields) return;
      const flow = createPinFlow(options);
      if (data?.is_force_set_pin) push('pinConfirmation', { ...flow, mode: 'FORCE_UPDATE_PIN' });
      else push('pinRegistration', { ...flow, mode: 'REDIRECT_PIN' });
    },
  });
};

const createPinFlow = <Body extends object>(options: Options<Body>): PinFlow => {
  const { event, body, send, successText, resetForm } = options;
  const { screen, origin, signsFields } = EVENTS[event];
  const session = sessionScope.current();
  let attempt: Promise<void> | undefined;
  let mayBeSent = false;

  const confirm = async (secret: PinSecret) => {
    // A wrong PIN rejects, so that the PIN page shows it and stays; only then may another attempt follow.
    const check = await verifyPinData(event, secret, signsFields ? (body as Fields) : {}).catch((failure) => {
      attempt = undefined;
      throw failure;
    });
    if (!check) return;
    const outcome = await submitRequest(() => send({ ...body, ...check.proof }), {
      screen,
      successText,
      onRefused: showError,
    });
    mayBeSent = outcome.end === 'done' || outcome.end === 'unknown';
    if (mayBeSent) resetForm();
  };

  return {
    origin,
    functionCallback: (secret) => (attempt ??= session.run(() => confirm(secret))),
    navigationCallback: () => {
      if (!isOpen(screen)) return;
      const front = getCurrentRoute()?.name;
      // A link or a push message can have opened another page meanwhile.
      if (![screen, ...PIN_PAGES].some((name) => name === front)) return closeBeneath(PIN_PAGES);
      navigate(screen, mayBeSent ? { activeTabIndex: 1, screenToken: makeid(22) } : { activeTabIndex: 0 });
    },
  };
};

const showError = (text: string) => showToast(text, 'error');
