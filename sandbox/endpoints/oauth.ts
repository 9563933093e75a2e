/*
 * Answers an outside app's request for access and, once the signed-in user consents, builds the
 * address that sends them back to the app. Both steps test the request against the fixed client
 * list through isAllowed, and neither stores anything here.
 */
import { ApiError } from '../errors';
import { newId } from '../state';
import { signedIn, text, type Handlers } from '../wire';

/** Outside apps that may ask for access. Their links use a scheme of their own. */
const clients = [
  {
    clientId: 'budget-buddy',
    redirectUris: ['budgetbuddy://orva/callback', 'https://budget-buddy.example/callback'],
    scopes: ['profile', 'payments'],
  },
];

/** Whether the client is known, with this exact return address and no scope beyond its own. */
const isAllowed = (clientId: unknown, redirectUri: unknown, scopes: string[]): boolean =>
  clients.some(
    (client) =>
      client.clientId === clientId &&
      client.redirectUris.some((uri) => uri === redirectUri) &&
      scopes.length > 0 &&
      scopes.every((scope) => client.scopes.includes(scope)),
  );

export const oauthHandlers = {
  validateAuthorizationRequest: ({ body }) => ({
    valid:
      body.response_type === 'code' &&
      isAllowed(body.client_id, body.redirect_uri, String(body.scope ?? '').split(' ')),
  }),
  submitOAuthConsent: (call) => {
    const { body, context } = call;
    const claims = signedIn(call, context);
    // The app may name the user by id or by phone number; either has to match the signed-in
    // claims.
    if (body.user_id !== claims.userId && body.user_id !== claims.phone) {
      throw new ApiError('G20005', 'This account belongs to another user.', 403);
    }
    const scopes = Array.isArray(body.scopes) ? body.scopes.map(String) : [];
    // Consent repeats the whole check because nothing records an earlier validation, and the
    // redirect below goes to whatever address passes here.
    if (!isAllowed(body.client_id, body.redirect_uri, scopes)) {
      throw new ApiError('G20000', 'This app is not known.');
    }
    const address = new URL(text(body, 'redirect_uri'));
    // Using set keeps the address's other query parameters and encodes the values.
    address.searchParams.set('code', newId('code'));
    address.searchParams.set('state', text(body, 'state'));
    return { redirect_uri: address.toString() };
  },
} satisfies Partial<Handlers>;
