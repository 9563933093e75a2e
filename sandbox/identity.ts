/** The identity service as the sandbox needs it: accounts by phone number, codes, custom tokens. */
export interface Identity {
  /** The account's user id; the account is created when the number has none. */
  userIdFor(phone: string): Promise<string>;
  changePhone(userId: string, phone: string): Promise<void>;
  sentCodes(): Promise<{ phoneNumber: string; code: string }[]>;
}

export const PROJECT_ID = 'demo-orva';
const CUSTOM_TOKEN_AUDIENCE =
  'https://identitytoolkit.googleapis.com/google.identity.identitytoolkit.v1.IdentityToolkit';

const encode = (part: unknown): string => Buffer.from(JSON.stringify(part)).toString('base64url');

/** The emulator signs nothing and takes unsigned tokens. */
const unsignedToken = (payload: Record<string, unknown>): string =>
  `${encode({ alg: 'none', typ: 'JWT' })}.${encode(payload)}.`;

export const customToken = (userId: string, claims?: Record<string, string>): string => {
  const issuedAt = Math.floor(Date.now() / 1000);
  return unsignedToken({
    uid: userId,
    claims,
    aud: CUSTOM_TOKEN_AUDIENCE,
    iss: 'sandbox@orva.example',
    sub: 'sandbox@orva.example',
    iat: issuedAt,
    exp: issuedAt + 3600,
  });
};

export interface IdTokenClaims {
  userId: string;
  phone?: string;
  /** Seconds since the epoch. */
  signedInAt: number;
}

/** An identity token of the emulator's form, for tests that run without it. */
export const idToken = (
  claims: { userId: string; phone?: string },
  issuedAt = Math.floor(Date.now() / 1000),
): string =>
  unsignedToken({
    aud: PROJECT_ID,
    sub: claims.userId,
    user_id: claims.userId,
    phone_number: claims.phone,
    auth_time: issuedAt,
    iat: issuedAt,
    exp: issuedAt + 3600,
  });

/** Reads an identity token; nothing when it is no token of this project or has expired. */
export function readIdToken(token: string): IdTokenClaims | undefined {
  try {
    const payload = JSON.parse(
      Buffer.from(token.split('.')[1] ?? '', 'base64url').toString('utf8'),
    ) as Record<string, unknown>;
    const userId = payload.user_id ?? payload.sub;
    const { exp, aud, auth_time: signedInAt, phone_number: phone } = payload;
    if (aud !== PROJECT_ID || typeof userId !== 'string' || userId === '') return undefined;
    if (typeof exp !== 'number' || exp * 1000 <= Date.now()) return undefined;
    return {
      userId,
      phone: typeof phone === 'string' ? phone : undefined,
      signedInAt: typeof signedInAt === 'number' ? signedInAt : 0,
    };
  } catch {
    return undefined;
  }
}

/** The Firebase auth emulator at host:port. */
export function emulatorIdentity(host: string): Identity {
  const accounts = `http://${host}/identitytoolkit.googleapis.com/v1/projects/${PROJECT_ID}/accounts`;
  const send = async <T>(url: string, body: unknown): Promise<T> => {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: 'Bearer owner' },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`The auth emulator answered ${response.status}`);
    return (await response.json()) as T;
  };
  return {
    async userIdFor(phone) {
      const found = await send<{ users?: { localId: string }[] }>(`${accounts}:lookup`, {
        phoneNumber: [phone],
      });
      const known = found.users?.[0]?.localId;
      return known ?? (await send<{ localId: string }>(accounts, { phoneNumber: phone })).localId;
    },
    async changePhone(userId, phone) {
      await send(`${accounts}:update`, { localId: userId, phoneNumber: phone });
    },
    async sentCodes() {
      const response = await fetch(
        `http://${host}/emulator/v1/projects/${PROJECT_ID}/verificationCodes`,
      );
      const { verificationCodes = [] } = (await response.json()) as {
        verificationCodes?: { phoneNumber: string; code: string }[];
      };
      return verificationCodes.map(({ phoneNumber, code }) => ({ phoneNumber, code }));
    },
  };
}

/** Stands in for the emulator in tests. */
export function memoryIdentity(): Identity {
  const userIds = new Map<string, string>();
  return {
    async userIdFor(phone) {
      const userId = userIds.get(phone) ?? `user-${phone.replace(/\D/g, '')}`;
      userIds.set(phone, userId);
      return userId;
    },
    async changePhone(userId, phone) {
      userIds.set(phone, userId);
    },
    async sentCodes() {
      return [];
    },
  };
}
