const isHole = (value: unknown) => value === null || value === undefined;

/** In a list of numbers a missing one still has its place. */
const isSeries = (list: unknown[]) =>
  list.some(value => typeof value === 'number') &&
  list.every(value => isHole(value) || typeof value === 'number');

/**
 * Takes the missing entries out of all lists of an answer, at any depth: no screen expects them. The
 * answer itself is changed, since nobody else has seen it yet.
 */
export function withoutHoles<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer) && answer.some(isHole) && !isSeries(answer)) {
    answer.splice(0, answer.length, ...answer.filter(value => !isHole(value)));
  }
  for (const value of Object.values(answer)) withoutHoles(value);
  return answer;
}
