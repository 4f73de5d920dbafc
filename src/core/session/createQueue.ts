/** Gives a function that runs one task after the other, so that none finds the work of another half done. */
export function createQueue() {
  let lastTurn: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const turn = lastTurn.then(task);
    lastTurn = turn.catch(() => undefined);
    return turn;
  };
}
