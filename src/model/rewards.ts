import type { Id } from './api';

export type RewardPoints = { total_point: number; total_point_expiring: number; expiring_period: string };

export type RewardCategory = { category_code: string; category_name: string };

export type RewardProduct = {
  product_id: Id;
  name: string;
  image: string;
  /** The price before a sale; `sale_point` is what a redemption costs. */
  point: Id;
  sale_point: Id;
  /** 1 while on sale. */
  is_sale: number;
  stock_available: number;
  category?: { category_name: string };
};

export type RewardDetail = RewardProduct & {
  images?: { image: string }[];
  variants?: { options: { sku_id: Id; stock_available: number } }[];
  /** HTML. */
  full_description?: string;
  /** "digital" is sent by e-mail, everything else by post. */
  category_product?: string;
};

/** The reward goes to the client's registered address, or to one typed for it. */
export type RedeemRequest =
  | { address_type: 'domisili'; sku_id: Id; trackname: string }
  | {
      address_type: 'manual';
      sku_id: Id;
      address: string;
      province_id: Id;
      kabupaten_id: Id;
      kecamatan_id: Id;
      kelurahan_id: Id;
      zip_code: string;
      receiver_name: string;
      receiver_mobile_phone: string;
    };

export type PointTransaction = {
  point: Id;
  /** 1 added, 2 taken off. */
  dr_cr: number;
  created_date: string;
  description: string;
};

export type RedeemTransaction = {
  product_name: string;
  product_images_data?: { file_url: string }[];
  point: Id;
  created_date: string;
  status_name: string;
  shipping_method_name: string;
  shipping_ekspedisi?: string;
  shipping_resi?: string;
  client_email?: string;
};

/** The names of the regions of a typed address, by the field that holds each one's id. */
export type RegionLabels = Partial<
  Record<'province_id' | 'kabupaten_id' | 'kecamatan_id' | 'kelurahan_id', string>
>;

export type EventRecord = {
  /** "Online" makes the badge green. */
  event_type_name?: string;
  data: {
    id: Id;
    event_name: string;
    /** HTML. */
    event_description?: string;
    file_url?: string;
    event_participant_type_name: string;
    event_location: string;
    event_time_start: string;
    event_time_end: string;
    event_type_name: string;
  };
};
