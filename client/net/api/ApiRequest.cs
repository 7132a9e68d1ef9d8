namespace Thandry.Services.Network;

/// <summary>A request record: it names its route, and its public fields are the JSON body.</summary>
public abstract class ApiRequest<TRequest, TResponse> : IRequest<TRequest, TResponse>, ISerializationCallbacks
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    byte[]? cachedPayload;

    public abstract string GetPath { get; }
    public virtual string GetMethod => "POST";
    public virtual string GetHost => NetworkSupervisor.AppSrvUrl;
    public virtual string GetUrl => GetHost + (NetworkSupervisor.IsLocal ? NetworkSupervisor.AppSrvPort : "") + GetPath;

    /// <summary>A request that takes over another's headers has its id too, and so gets the answer that the other may have lost.</summary>
    public CustomHeaders CustomHeaders { get; init; } = new();

    /// <summary>Made once, so that a retry sends the first body whatever became of the fields.</summary>
    public virtual byte[] GetPayload() => cachedPayload ??= RecordJson.Wire.WriteBytes(this);

    public virtual void OnBeforeSerialize() { }

    public virtual void OnAfterDeserialize() { }
}
