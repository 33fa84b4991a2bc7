/** The extra fields of a refusal, such as where the app is redirected. */
interface Details {
  redirect_to?: string;
  internal_code?: string;
  type?: string;
  /** The field that was wrong. */
  attribute?: string;
  /** Of a campaign's refusal. */
  error_internal_code?: string;
  /** Of a refused application, and of its phone check. */
  alert_type?: string;
  is_allowed_register?: boolean;
  title?: string;
  description?: string | { id: string };
}

/** A refused request: its text is shown to the user. */
export class Refusal extends Error {
  constructor(
    text: string,
    readonly details: Details = {},
    readonly status = 400,
  ) {
    super(text);
  }

  get body(): object {
    const errors = { message: { id: this.message }, ...this.details };
    return { status: 0, error: '1', error_code: this.status, errors };
  }
}

export function refuseUnless(condition: unknown, text: string, details?: Details): asserts condition {
  if (!condition) throw new Refusal(text, details);
}
