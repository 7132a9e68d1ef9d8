namespace Pellox.Outside;

public sealed record AttributionEvent(string Token)
{
    /// <summary>What the token stands for, if the game knows.</summary>
    public string? Name { get; init; }

    public decimal? Revenue { get; init; }
    public string? Currency { get; init; }
    public string? ProductId { get; init; }
    public string? TransactionId { get; init; }
    public IReadOnlyDictionary<string, string>? Parameters { get; init; }
}

/// <summary>Counts which advertisements bring players, and how far those get.</summary>
public interface IAttributionService
{
    string AdvertisingId { get; }

    void Start(string appToken);
    void SetPushToken(string token);

    /// <summary>Goes with every later event.</summary>
    void SetSessionParameter(string key, string value);

    void Track(AttributionEvent happened);
}
