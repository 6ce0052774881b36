/*
 * Registers the operations for signing in and out, accepting terms and changing or resetting
 * passwords. The functions that return a new Map or Set give each world its own state, reached
 * through `world.use` and shared between operations. A reset runs from createPasswordResetHash
 * through the mailed link to resetPassword, while changePassword also ends the forced change that
 * signIn reports.
 */
import { randomUUID } from 'node:crypto';
import { type Account, accounts } from './accounts.ts';
import { mails } from './mails.ts';
import { type Call, contractGet, type Envelope, operation, refuse } from './rest.ts';
import type { World } from './world.ts';

/**
 * Handlers with these options must not read `user`, which is undefined when nobody is signed in.
 */
const forEverybody = { method: 'POST', needsLogin: false } as const;

/** Tokens that a mail has brought, and whose password they reset. */
const resetTokens = () => new Map<string, string>();
/**
 * From e-mail address to the number of the terms accepted last.
 */
const acceptedTerms = () => new Map<string, number>();
/**
 * agbAccepted spells this number out in its list, so both have to change together.
 */
const currentTerms = 4;
const minLength = 10; // of a password

/**
 * Accounts without `hasOldTerms` count as having accepted, though the map has no entry for them.
 */
export const hasAcceptedTerms = (world: World, { hasOldTerms, email }: Account) =>
  !hasOldTerms || world.use(acceptedTerms).get(email) === currentTerms;

/**
 * The credentials have been checked before this runs, as both operations need a login. The order
 * matters: a locked or unconfirmed account is turned away before a token is made.
 */
function signIn({ world, user }: Call): Envelope | Response {
  if (user.refusal === 'locked') {
    // A plain envelope would go out with status 200, so the 403 takes a response of its own.
    return Response.json(
      refuse(
        'Zu viele Anmeldeversuche. Bitte versuchen Sie es in 15 Minuten erneut.',
        'contract_too_many_login_attempts',
      ),
      { status: 403 },
    );
  }
  if (user.confirmationCode) return refuse('Bitte bestätigen Sie zuerst Ihre E-Mail-Adresse.');
  if (user.refusal === 'no-token') return { success: true };
  const data = world.use(accounts).createToken(user);
  // The lock ends with the first password of the user's own.
  const isExpired = user.refusal === 'new-password' && !world.use(acceptedPasswords).has(user.email);
  // Even the failure carries the token, because changePassword works only for a signed-in user.
  return isExpired
    ? { success: false, data, errorCode: 'contract_need_new_password' }
    : { success: true, data };
}

/**
 * Holds e-mail addresses, not passwords: those whose owners have replaced the password they were
 * given.
 */
const acceptedPasswords = () => new Set<string>();

operation('getContractAuthorizationToken', signIn, contractGet);
operation('getEmployeeAuthorizationToken', signIn, { contexts: ['employee'] });

operation(
  'logout',
  ({ world, user }) => {
    world.use(accounts).revokeTokens(user);
    return { success: true };
  },
  { method: 'POST' },
);

operation('getMyContract', ({ user }) => ({
  success: true,
  data: { id: user.id, data: user.contract },
}));

operation('ping', () => ({ success: true }), { needsLogin: false });

operation('currentAgbAccepted', ({ world, user }) => ({ success: hasAcceptedTerms(world, user) }), {
  method: 'POST',
});

operation(
  'acceptCurrentAgb',
  ({ world, user }) => {
    world.use(acceptedTerms).set(user.email, currentTerms);
    return { success: true };
  },
  { method: 'POST' },
);

operation(
  'agbAccepted',
  ({ world, user }) => ({ success: true, data: hasAcceptedTerms(world, user) ? ['3', '4'] : ['3'] }),
  { method: 'POST' },
);

// The privacy policy has not changed since the accounts were made.
operation('privacyPolicyAccepted', () => ({ success: true, data: ['3'] }), { method: 'POST' });
operation('acceptCurrentPrivacyPolicy', () => ({ success: true }), { method: 'POST' });

operation(
  'createPasswordResetHash',
  ({ world, form, origin }) => {
    const username = form.get('username') ?? '';
    // An unknown address gets no mail but the same response, which thus does not tell whether an
    // account exists.
    if (world.use(accounts).find(username)) {
      // The token itself contains a slash: a UUID of 36 characters, the slash and 4 more, 41 in
      // all. Both parts together are the key in the map.
      const token = `${randomUUID()}/${randomUUID().slice(0, 4)}`;
      world.use(resetTokens).set(token, username);
      world.use(mails).push({
        to: username,
        subject: 'Passwort zurücksetzen',
        text: `${origin}/#/resetPassword/app/${username.replace('@', '%40')}/${token}`,
      });
    }
    return { success: true };
  },
  forEverybody,
);

operation(
  'resetPassword',
  ({ world, form }) => {
    const [hash, username, password] = ['hash', 'username', 'password'].map((name) => form.get(name) ?? '');
    const account = world.use(accounts).find(username);
    // An unknown hash yields undefined and never equals the username. The address must be spelled
    // as it was when the link was requested.
    if (!account || world.use(resetTokens).get(hash) !== username) return refuse('Der Link ist abgelaufen.');
    // Each link works once.
    world.use(resetTokens).delete(hash);
    world.use(accounts).setPassword(account, password);
    return { success: true };
  },
  forEverybody,
);

operation('getCustomerId', ({ user }) => ({ success: true, data: user.contract.customer.id }));

operation(
  'changePassword',
  ({ world, form, user }) => {
    const state = world.use(accounts);
    // The form holds text, hence String. Both the customer number and the username must lead to
    // the very account that is signed in.
    if (
      form.get('customerId') !== String(user.contract.customer.id) ||
      state.find(form.get('username') ?? '') !== user
    )
      return refuse('Diese Daten gehören nicht zu Ihrem Konto.');
    // Tested before the old password, so this refusal wins when both would apply.
    if (state.hasPassword(user, form.get('newPassword') ?? ''))
      return refuse('Dieses Passwort wurde schon verwendet.');
    if (!state.hasPassword(user, form.get('oldPassword') ?? '')) return refuse('Das Passwort ist falsch.');
    state.setPassword(user, form.get('newPassword') ?? '');
    // From now on signIn no longer reports an expired password for this address.
    world.use(acceptedPasswords).add(user.email);
    return { success: true };
  },
  { method: 'POST' },
);

operation(
  'getPasswordRequirements',
  () => ({
    success: true,
    data: { shouldBeComplex: true, minLength, historyLimit: 3, historyActive: true },
  }),
  { needsLogin: false },
);

/**
 * The pattern stops before the last letter to catch "password" as well as "Passwort", in any case:
 * "Passwort2024" has 12 characters and is still weak.
 */
export const isWeak = (password: string) => password.length < minLength || /passwor|12345/i.test(password);

// The same test that findObjection applies at sign-up.
operation(
  'validatePassword',
  ({ form }) => (isWeak(form.get('password') ?? '') ? refuse('Zu leicht zu erraten.') : { success: true }),
  forEverybody,
);

operation('addPushDevice', () => ({ success: true }), { method: 'POST' });
operation('deletePushDevice', () => ({ success: true }), { method: 'POST' });
