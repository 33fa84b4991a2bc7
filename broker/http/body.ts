import express, { type RequestHandler } from 'express';

const asFields = async (type: string, raw: Buffer): Promise<unknown> => {
  if (type.includes('json')) return JSON.parse(raw.toString() || '{}');
  if (type.includes('form-data') || type.includes('urlencoded')) {
    const form = await new Response(Uint8Array.from(raw), { headers: { 'content-type': type } }).formData();
    return Object.fromEntries(form as unknown as Iterable<[string, unknown]>);
  }
  return raw.toString();
};

/** Parses JSON and forms, with their files, into fields; any other body stays text. */
export const readBody: RequestHandler[] = [
  express.raw({ type: () => true, limit: '25mb' }),
  async (req, res, next) => {
    try {
      req.body = Buffer.isBuffer(req.body) ? await asFields(req.get('content-type') ?? '', req.body) : {};
      next();
    } catch {
      res.status(400).json({ status: 0, error_code: 400, message: 'Unreadable body' });
    }
  },
];
