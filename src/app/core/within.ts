/** For calls that may never answer: fails after so many milliseconds. */
export function within<Answer>(limit: number, answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const patience = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('no answer in time')), limit);
  });
  return Promise.race([answer, patience]).finally(() => clearTimeout(timer));
}
