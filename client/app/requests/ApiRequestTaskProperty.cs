namespace Pellox.Common;

/// <summary>How a request's latest attempt ended, for the supervisor of failures.</summary>
public sealed class ApiRequestTaskProperty : ITaskProperty
{
    public WebApiResult ResultType { get; private set; }

    /// <summary>The server's error code; empty when there was none.</summary>
    public string InquireMessage { get; private set; } = "";

    /// <summary>The next retry, and only that one, goes under a new request id.</summary>
    public bool IsResetRequestId { get; set; }

    /// <summary>How often the session was renewed for this request.</summary>
    public int SessionRenewals { get; set; }

    public void SetResultDetail(WebApiResult resultType, string message) => (ResultType, InquireMessage) = (resultType, message);
}

/// <summary>The supervisor has found the row of the failed request's error code.</summary>
public readonly record struct ErrorMessageApiRequestTask(ErrorData Error);
