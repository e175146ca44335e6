/**
 * Looks in several places at once. The first find is enough. That there is none, each place has to say:
 * rejects where one can't.
 */
export function findFirst<Found>(looks: readonly Promise<Found>[]): Promise<Found | undefined> {
  return new Promise((resolve, reject) => {
    const ended = looks.map(look => look.then(found => found && resolve(found)));
    void Promise.allSettled(ended)
      .then(() => Promise.all(ended))
      .then(() => resolve(undefined), reject);
  });
}
