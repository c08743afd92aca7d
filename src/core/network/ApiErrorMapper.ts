import { isJsonObject, jsonAt, parseJson } from '../records/json';
import { type Either, left, right } from '../result/Either';
import { ApiFailure, NetworkFailure, StepUpRequiredFailure, UnexpectedFailure } from './ApiFailure';
import { type ApiErrorModel, ErrorResponseModel, StepUpModel } from './errorAnswers';
import { FraudPathType } from './FraudPathType';
import { ConnectionError, type HttpResponse } from './http';

/** The texts for failures. Every use reads them anew, so they may follow the content service. */
export interface ErrorTexts {
  readonly glitchText: string;
  readonly networkText: string;
  /** What the bank wants said for its error codes. */
  readonly errorMessages: readonly ApiErrorModel[];
}

const builtInTexts: ErrorTexts = {
  glitchText:
    "It's not you! It's us. We're experiencing a technical issue. Our team is working to resolve this as soon as possible. Please try again later.",
  networkText: 'Oops. Something went wrong. There’s a connectivity issue at the moment. Please try again later.',
  errorMessages: [],
};

/** Which answers besides 200 are a success, and whose words explain a refusal. */
export interface CheckOptions {
  /** Takes a redirect that names its address. */
  acceptedRedirectStatus?: 302;
  acceptBadRequest?: boolean;
  /** The content item whose message for the code is tried before the common one. */
  preferredTagPath?: string;
}

/** Turns refusals and errors into failures with a text for the cardholder. */
export const ApiErrorMapper = {
  /** Content puts its own in place at start. */
  source: builtInTexts,

  checkResponse(response: HttpResponse, options: CheckOptions = {}): Either<ApiFailure, HttpResponse> {
    const { status } = response;
    const isAccepted =
      status === 200 ||
      (status === 302 && options.acceptedRedirectStatus === 302 && 'location' in response.headers) ||
      (status === 400 && options.acceptBadRequest === true);
    if (isAccepted) return right(response);
    if (![400, 401, 403].includes(status)) {
      return left(new ApiFailure(ApiErrorMapper.source.glitchText, undefined, status));
    }
    const error = errorBodyOf(response);
    const code = error && ErrorResponseModel.decode(error).meta.code;
    const { preferredTagPath } = options;
    const preferred =
      status === 400 && preferredTagPath ? ApiErrorMapper.contentMessageForCode(code, preferredTagPath) : undefined;
    const message = preferred ?? ApiErrorMapper.messageForCode(code);
    if (status === 400 || FraudPathType.fromErrorCode(code) === 'green') {
      return left(new ApiFailure(message, code, status));
    }
    const stepUp = StepUpModel.decode({ mobilePhoneLastFour: jsonAt(error, 'meta', 'mobilePhoneLast4') });
    return left(new StepUpRequiredFailure(message, code, status, stepUp));
  },

  /** The failure for whatever was thrown; one that is a failure already stays as it is. */
  mapException(error: unknown): ApiFailure {
    if (error instanceof ApiFailure) return error;
    const { networkText, glitchText } = ApiErrorMapper.source;
    return error instanceof ConnectionError ? new NetworkFailure(networkText) : new UnexpectedFailure(glitchText);
  },

  messageForCode(code?: string): string {
    const { errorMessages, glitchText } = ApiErrorMapper.source;
    return errorMessages.find(entry => entry.errorCode === code)?.errorMessage || glitchText;
  },

  contentMessageForCode(code: string | undefined, tagPath: string): string | undefined {
    const { errorMessages } = ApiErrorMapper.source;
    return errorMessages.find(entry => entry.errorCode === code && entry.tagId === tagPath)?.errorMessage || undefined;
  },
};

/** What the bank says to a refusal; undefined where that is no JSON object. */
export function errorBodyOf({ body }: HttpResponse) {
  try {
    const json = parseJson(body);
    return isJsonObject(json) ? json : undefined;
  } catch {
    return undefined;
  }
}
