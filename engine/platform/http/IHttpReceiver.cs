namespace Korvane.Engine;

/// <summary>Takes the body of a successful answer piece by piece, on a worker thread. What it throws ends the exchange.</summary>
public interface IHttpReceiver
{
    void Begin(long? contentLength);

    /// <summary>The bytes are valid only during the call.</summary>
    void Receive(ReadOnlySpan<byte> chunk);

    void Complete();

    /// <summary>The exchange ended after <see cref="Begin"/> without a successful <see cref="Complete"/>.</summary>
    void Abort();
}
