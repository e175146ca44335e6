import {failure, type ApiRequest, type ApiResponse} from './api';

export interface Marketplace {
  handle(request: ApiRequest): Promise<ApiResponse>;
}

export function createMarketplace(): Marketplace {
  return {
    async handle(request) {
      return failure(404, `Nothing answers ${request.method} ${request.path}`);
    },
  };
}
