import type { StepUpModel } from './errorAnswers';

export const technicalGlitch =
  "We're sorry. A technical glitch occurred and your request could not be completed. Please try again.";

/** Why a request brought no value, with a text for the cardholder. */
export class ApiFailure {
  /** It never left the phone, so that it has changed nothing at the bank. */
  isUnsent = false;

  constructor(
    readonly message: string = technicalGlitch,
    /** The bank's error code, where it gave one, or one of ours that tells the page what to do. */
    readonly code?: string,
    /**
     * The status with which the bank refused. Without one no readable answer came, and what the request
     * was to change may have been changed.
     */
    readonly status?: number,
  ) {}

  toString() {
    return this.message;
  }
}

/** The bank could not be reached. */
export class NetworkFailure extends ApiFailure {}

/** A time-out, an answer that makes no sense, or a fault of our own. */
export class UnexpectedFailure extends ApiFailure {}

/** The bank wants to know first that it is really the cardholder; `FraudPathType` tells how sure it must be. */
export class StepUpRequiredFailure extends ApiFailure {
  constructor(
    message: string,
    code: string | undefined,
    status: number,
    readonly stepUp: StepUpModel,
  ) {
    super(message, code, status);
  }
}
