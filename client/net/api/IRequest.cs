namespace Thandry.Services.Network;

/// <summary>What it takes to send a request record.</summary>
public interface IRequest
{
    string GetPath { get; }
    string GetMethod { get; }
    string GetHost { get; }
    string GetUrl { get; }
    CustomHeaders CustomHeaders { get; }

    byte[] GetPayload();
}

/// <summary>Binds a request record to its response record.</summary>
public interface IRequest<TRequest, TResponse> : IRequest
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>;
