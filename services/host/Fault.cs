namespace Korvane.Services;

public enum FaultKind
{
    Slow,

    /// <summary>The request is not carried out, and the connection breaks.</summary>
    Refused,

    ServerError,
    NotFound,

    /// <summary>The request is carried out, but only half of the answer's body comes.</summary>
    BrokenBody,

    ExpiredSession,
    Maintenance,

    /// <summary>Refuses with <see cref="Fault.Code"/>.</summary>
    ErrorCode,
}

/// <param name="Route">A path of any of the services; "*" stands for any text.</param>
/// <param name="Calls">How many of the next calls fail; null for all.</param>
public sealed record Fault(string Route, FaultKind Kind, int? Calls = null)
{
    public string Code { get; init; } = "";
    public TimeSpan Delay { get; init; } = TimeSpan.FromSeconds(3);

    /// <summary>The answer that takes the place of the real one, if any does.</summary>
    internal Reply? Refusal => Kind switch
    {
        FaultKind.Refused => Failure(500, ErrorCodes.Internal) with { IsCutOff = true },
        FaultKind.ServerError => Failure(500, ErrorCodes.Internal),
        FaultKind.NotFound => Failure(404, ErrorCodes.NotFound),
        FaultKind.ExpiredSession => Failure(401, ErrorCodes.SessionExpired),
        FaultKind.Maintenance => Failure(503, ErrorCodes.Maintenance),
        FaultKind.ErrorCode => Failure(400, Code),
        _ => null,
    };

    /// <summary>Reads ROUTE=KIND[:CALLS], such as "/api/home/=500:2".</summary>
    public static Fault Parse(string text)
    {
        if (text.Split('=') is not [var route, var effect] || effect.Split(':') is not [var name, .. { Length: < 2 } count])
            throw new FormatException($"\"{text}\" is not ROUTE=KIND[:CALLS].");
        var kind = name switch
        {
            "slow" => FaultKind.Slow,
            "refused" => FaultKind.Refused,
            "500" => FaultKind.ServerError,
            "404" => FaultKind.NotFound,
            "broken" => FaultKind.BrokenBody,
            "expired" => FaultKind.ExpiredSession,
            "maintenance" => FaultKind.Maintenance,
            _ when name.Contains('.') => FaultKind.ErrorCode,
            _ => throw new FormatException($"\"{name}\" is neither a kind of fault nor an error code."),
        };
        return new(route, kind, count is [var calls] ? int.Parse(calls) : null) { Code = name };
    }

    internal Reply Spoil(Reply reply) => Kind == FaultKind.BrokenBody ? reply with { Body = reply.Body[..(reply.Body.Length / 2)] } : reply;

    static Reply Failure(int status, string code) => Reply.Error(status, code, "A fault is switched on for this route.");
}
