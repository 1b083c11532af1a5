type ScoreMeta = {
  readonly emoji: string;
  readonly message: string;
  /** Without it, no reason is asked for. */
  readonly reasonBox?: { readonly title: string; readonly subtitle?: string };
};

/** How the survey answers to a score from 1 to 10. */
export function getScoreMeta(score: number): ScoreMeta {
  if (score >= 9) return { emoji: '🤗', message: 'Awesome' };
  if (score >= 7) {
    return {
      emoji: '😁',
      message: 'Awe thanks!',
      reasonBox: { title: 'What could we do differently to make your score a 9 or 10?' },
    };
  }
  return {
    emoji: '😔',
    message: 'Oh no!',
    reasonBox: {
      title: 'Tell us how we can improve.',
      subtitle: 'What is the most important reason for your score?',
    },
  };
}
