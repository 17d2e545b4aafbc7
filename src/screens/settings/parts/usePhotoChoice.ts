import { useRef, useState } from 'react';

/** A choice of picture, of which one kind takes a while: a photo has to be read, and perhaps converted. */
export function usePhotoChoice<Choice>() {
  const [choice, setChoice] = useState<Choice>();
  const [isPreparing, setPreparing] = useState(false);
  // A save that waits began in an earlier render.
  const latest = useRef<{ choice?: Choice; preparing?: Promise<Choice | null> }>({});

  /** Voids a photo that is still being prepared. */
  const choose = (next: Choice | undefined) => {
    latest.current = { choice: next };
    setChoice(next);
    setPreparing(false);
  };

  return {
    choice,
    isPreparing,
    choose,
    /** Null stands for a failure that the user has been told of: the choice then stays as it was. */
    async prepare(preparing: Promise<Choice | null>) {
      latest.current.preparing = preparing;
      setPreparing(true);
      const prepared = await preparing;
      if (latest.current.preparing === preparing) choose(prepared ?? latest.current.choice);
    },
    /** What a save sends. Null if the photo that it waited for came to nothing. */
    async whenReady(): Promise<{ choice?: Choice } | null> {
      const { preparing } = latest.current;
      return preparing && !(await preparing) ? null : { choice: latest.current.choice };
    },
  };
}
