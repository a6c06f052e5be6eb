/** The service has answered, and has said no. Asking again at once changes nothing. */
export class Refusal extends Error {}
