import type { ApiReply, Id } from '@/model/api';
import { checkJsonString } from '@/pure/texts';
import { getGatewayForwarder, type GatewayPayload } from '@/services/gateway';

/** The conditions under which a product is traded. */
export interface ContractSpec {
  /** The contract size of one lot. */
  contract?: Id;
  margin_calculation?: string;
  swap_long?: Id;
  swap_short?: Id;
}

/** Some trading servers send the record as a JSON string. */
export const readContract = async (payload: GatewayPayload): Promise<ApiReply<ContractSpec> | undefined> => {
  const reply = await getGatewayForwarder<ApiReply<ContractSpec | string>>(payload);
  const data = reply?.data;
  if (typeof data !== 'string') return reply as ApiReply<ContractSpec> | undefined;
  return checkJsonString(data) ? { ...reply, data: JSON.parse(data) } : undefined;
};

/** What each condition means. */
export const listTooltip: Record<string, string> = {
  'Kode Produk':
    'Kode produk adalah penanda yang bersifat unik untuk mata uang, komoditi, dan index yang sedang diperjualbelikan di aplikasi QIVA dan MetaTrader4.',
  'Ukuran Kontrak':
    'Ukuran Kontrak adalah besaran nilai kontrak dari setiap lot yang diperdagangkan untuk instrumen tersebut.',
  'Perhitungan Margin':
    'Perhitungan Margin adalah aturan dana bebas (free margin) minimal yang dibutuhkan untuk memperdagangkan instrumen tertentu.',
  'Swap Long':
    'Swap Long adalah perhitungan biaya menginap (bunga) tahunan yang berlaku untuk setiap posisi BUY instrumen tertentu.',
  'Swap Short':
    'Swap Short adalah perhitungan biaya menginap (bunga) tahunan yang berlaku untuk setiap posisi SELL instrumen tertentu.',
};
