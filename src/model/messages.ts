/** A card of the messaging platform. Its `extras` decide where it is shown. */
export interface ContentCard {
  id: string;
  title?: string;
  cardDescription?: string;
  url?: string;
  /** The caption of a pro tip's link. */
  domain?: string;
  /** Marks a hint card, which has the next three fields in place of the title, description and URL. */
  status_code?: string;
  hint_title?: string;
  hint_description?: string;
  mobile_permalink?: string;
  extras?: {
    /** "homedemo", "homelive", "homelive" with an account's id, or a group of pro tips. */
    screen?: string;
    /** A number. Above 0 it marks a home card. */
    priority?: string;
    /** A number: the place of a pro tip. */
    slide?: string;
    campaign_id?: string;
    [name: string]: string | undefined;
  };
}

export interface InAppMessage {
  id: string;
}
