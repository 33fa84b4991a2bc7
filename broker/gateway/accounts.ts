import { oneOf } from '../http/fields';
import { CATALOGUE } from '../market/catalogue';
import { figures } from '../market/money';
import { accountMode, IDENTITY, type Modes, symbolOf } from './modes';

export const accounts: Modes = {
  'user-info': accountMode(IDENTITY, ({ account, market }) => {
    const { balance, credit, equity, margin, profit, free, level } = figures(account, market);
    const results = account.history.filter(({ ending }) => !ending);
    const wins = results.filter(({ gross, commission, swap }) => gross + commission + swap > 0).length;
    const share = results.length ? Math.round((wins / results.length) * 100) : 0;
    return {
      data: {
        login: account.login,
        balance,
        credit,
        equity,
        margin,
        profit,
        'margin free': free,
        'margin level': level,
        winratio: share,
        lossratio: results.length ? 100 - share : 0,
      },
    };
  }),

  symbol: accountMode({ rename: oneOf(1) }, ({ account }) => ({
    data: CATALOGUE.map(({ code, name, digits }) => ({
      symbol: symbolOf({ code }, account),
      label: name,
      digits,
    })),
  })),
};
