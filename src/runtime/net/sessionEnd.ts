type EndSession = () => Promise<unknown>;

let endSession: EndSession = async () => {};

/** The session tells how it ends; the client, which lies below it, tells when the server ended it. */
export const onSessionEnd = (handler: EndSession): void => {
  endSession = handler;
};

export const sessionEnded = (): Promise<unknown> => endSession();
