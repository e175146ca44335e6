let listener: ((text: string) => void) | undefined;

export const onSms = (heard: (text: string) => void) => {
  listener = heard;
  return () => {
    listener = undefined;
  };
};

/** A message reaches the phone. */
export const receiveSms = (text: string) => listener?.(text);
