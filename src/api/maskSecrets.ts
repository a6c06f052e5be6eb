// Replaces the values of fields that hold a secret or bank details, at any depth.
const SECRET_NAME =
  /passw|otp|code$|token|authorization|secret|^account(Number|Name)$|^bankId$|^branch$/i;
const MASK = '***';

export function maskSecrets(value: unknown): unknown {
  if (typeof value === 'string') return maskJson(value);
  if (Array.isArray(value)) return value.map(maskSecrets);
  if (typeof value !== 'object' || value === null || value instanceof Error) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      SECRET_NAME.test(name) ? MASK : maskSecrets(field),
    ]),
  );
}

/** Bodies are logged as they were sent, so a text may be a record in JSON. */
function maskJson(text: string): string {
  if (!/^\s*[{[]/.test(text)) return text;
  try {
    return JSON.stringify(maskSecrets(JSON.parse(text)));
  } catch {
    return text;
  }
}

/** An order lead carries a key and the user's own details in its address. */
const SECRET_QUERY = /\/order\/add\?/;

export const maskSecretsInUrl = (url: string): string =>
  url.replace(/([?&])([^=&#]+)=[^&#]*/g, (parameter, separator, name) =>
    SECRET_NAME.test(name) || SECRET_QUERY.test(url) ? `${separator}${name}=${MASK}` : parameter,
  );
