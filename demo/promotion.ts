/*
 * Answers a coupon request in steps: a `hash` that is no edition's padded key gets 403, while
 * another action or a session that is not running at that charging point gets a plain `status:
 * false`.
 */
import { createHash } from 'node:crypto';
import type { Context } from 'hono';
import { disturb, editions } from './rest.ts';
import { sessions } from './sessions.ts';
import type { World } from './world.ts';

/** Stands in for an edition's promotion service: one coupon for each session that runs. */
export async function issueCoupon(request: Context, world: World): Promise<Response> {
  const disturbance = await disturb(request, world, 'promotion');
  if (disturbance) return disturbance;

  const { action, hash, transactionId, evseId } = request.req.query();
  if (!editions.some(({ apiKey }) => apiKey.padEnd(44, '0') === hash))
    return request.json({ status: false }, 403);
  const session = world
    .use(sessions)
    .where(({ id }) => id === transactionId)
    .find((found) => found.evseId === evseId && found.completedAt > world.now());
  if (action !== 'qr' || !session) return request.json({ status: false });
  // Depends on the hash and the session's id alone, so asking again for the same session gives the
  // same code.
  const mark = createHash('sha256').update(`${hash} ${session.id}`).digest('hex');
  return request.json({ status: true, code: `BON-${session.id}-${mark.slice(0, 10).toUpperCase()}` });
}
