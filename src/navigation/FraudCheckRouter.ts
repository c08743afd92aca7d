import type { ApiFailure } from '@/core/network/ApiFailure';
import type { Either } from '@/core/result/Either';

/** By these names the bank's measurements know what was asked for, and on which page. */
export interface QuestionedRequest {
  triggerAction: string;
  screenName: string;
}

/** The way of requests before which the bank may want to know who sends them. */
export const FraudCheckRouter = {
  /**
   * Sends such a request. `request` sends one fixed body below a loader of its own, and may be called again: never call
   * this below a loader. Undefined means that the cardholder was refused, which has been told, or has given up: the form
   * stays as it is.
   *
   *     const answer = await FraudCheckRouter.send(() => withLoader(() => sendName(name)), {
   *       triggerAction: 'Edit Name',
   *       screenName: 'Edit Name',
   *     });
   */
  async send<T>(
    request: () => Promise<Either<ApiFailure, T>>,
    _names: QuestionedRequest,
  ): Promise<Either<ApiFailure, T> | undefined> {
    // Until the check is there its failure is told like any other.
    return request();
  },
};
