import type { CodeRequest } from '@/services/navigation/params';
import type { CodeFlow } from '../codeFlow';
import { bankAccount } from './bankAccount';
import { change } from './change';
import { newPassword } from './newPassword';
import { newPin } from './newPin';
import { signUp } from './signUp';

export const codeFlow = (request: CodeRequest): CodeFlow => {
  switch (request.otpMode) {
    case undefined:
    case 'registration':
      return signUp(request);
    case 'addBank':
      return bankAccount(request);
    case 'resetPassword':
      return newPassword(request);
    case 'forgot_pin':
      return newPin(request);
    default:
      return change(request.otpMode);
  }
};
