interface FormPost {
  url: string;
  headers?: Record<string, string>;
  params: Record<string, string>;
}

export const RestApi = {
  /** Posts a payment form as a page would, without the app's own headers or token. */
  async post({ url, headers, params }: FormPost): Promise<{ code: number; data: string }> {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
      body: new URLSearchParams(params).toString(),
    });
    return { code: response.status, data: await response.text() };
  },
};
