import { useState } from 'react';
import { DEBOUNCE_MS, usePasswordCheck } from '@/features/auth/shared/usePasswordCheck';
import { checkNewPassword } from '@/services/api/auth';
import { useDebounce, useDidUpdateEffect, useLoad } from '@/services/hooks';
import { translate } from '@/texts';

/** The new account's password, checked against the server's rules during typing, and its confirmation. */
export const useLivePassword = () => {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [{ broken, checked }, setVerdict] = useState<{ broken?: string[]; checked?: string }>({});
  /** From the first character until the first check result. */
  const [isFresh, setFresh] = useState(false);
  const [wasSubmitted, setSubmitted] = useState(false);

  // An empty password breaks every rule.
  const rules = useLoad(checkNewPassword, { password: '' }).data?.errors;
  const checkAgain = usePasswordCheck(password, (verdict, isChecked) => {
    setVerdict({ broken: verdict, checked: isChecked ? password : undefined });
    if (isChecked) setFresh(false);
  });
  const settledPassword = useDebounce(password, DEBOUNCE_MS);
  const settledConfirmation = useDebounce(confirmation, DEBOUNCE_MS);
  useDidUpdateEffect(checkAgain, [settledConfirmation]);

  const confirmationError = () => {
    if (confirmation === '') return wasSubmitted ? translate('confirmPasswordRequired') : '';
    const isDue = wasSubmitted || (settledConfirmation !== '' && settledConfirmation !== settledPassword);
    return isDue && confirmation !== password ? translate('passwordNotSame') : '';
  };

  /** Whether the user may go on; if not, the fields show why. A password without a verdict passes. */
  const validate = () => {
    const hasVerdict = checked === password;
    const isValid = password !== '' && !(broken && hasVerdict) && confirmation === password;
    setSubmitted(!isValid);
    if (password === '') {
      setVerdict({ broken: ['Password harus diisi.'], checked: '' });
      setFresh(false);
    }
    // The latest check may have got no reply.
    else if (!hasVerdict) checkAgain();
    return isValid;
  };

  return {
    password,
    confirmation,
    /** All rules, not only the broken ones. */
    rules: rules?.length ? rules : (broken ?? []),
    isFresh,
    isBroken: !!broken,
    confirmationError: confirmationError(),
    changePassword: (typed: string) => {
      if (password === '') setFresh(true);
      setPassword(typed);
    },
    setConfirmation,
    validate,
  };
};
