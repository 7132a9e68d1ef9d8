namespace Thandry.Services.Network;

public interface IErrorResponse
{
    /// <summary>The name of a row of the error table.</summary>
    string ErrorCode { get; }

    string Message { get; }
    string StackTrace { get; }
    string Category { get; }
    ErrorInfo Info { get; }
}

/// <summary>The body of every answer that is no success.</summary>
public sealed class ErrorResponse : IErrorResponse
{
    public string error_code = "";
    public string message = "";
    public string stacktrace = "";
    public string category = "";
    public ErrorInfo info = new();

    public string ErrorCode => error_code;
    public string Message => message;
    public string StackTrace => stacktrace;
    public string Category => category;
    public ErrorInfo Info => info;
}

public sealed class ErrorInfo
{
    public int error_number;
    public int action;
}
