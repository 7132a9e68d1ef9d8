namespace Korvane.Services;

/// <summary>Thrown by a handler to answer with a code of the error table. What the handler changed until then is undone.</summary>
public sealed class Refusal(string code, string? message = null, int status = 400) : Exception(message ?? code)
{
    internal Reply Reply => Reply.Error(status, code, Message);
}
