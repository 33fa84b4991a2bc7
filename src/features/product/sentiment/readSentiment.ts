import { getSentimentconfidence, getSentimentHistory, getSentimentScore } from '@/services/api/markets';
import { isDone } from '@/pure/replies';
import type { Id } from '@/model/api';

/** A product's news sentiment. Any field may be missing. */
export interface SentimentData {
  /** The picture of its history. */
  image_chart?: string;
  sentimentScore?: { score: Id; created_date: string };
  sentimentConfidence?: { type: string };
}

export const readSentiment = async (query: { symbol: string }) => {
  const [history, score, confidence] = await Promise.all([
    getSentimentHistory(query),
    getSentimentScore(query),
    getSentimentconfidence(query),
  ]);
  if (!isDone(history) || !isDone(score) || !isDone(confidence)) return undefined;
  const data: SentimentData = {
    ...history.data?.[0],
    sentimentScore: score.data?.[0],
    sentimentConfidence: confidence.data?.[0],
  };
  return { data };
};
