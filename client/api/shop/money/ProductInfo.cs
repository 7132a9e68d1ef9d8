namespace Korvane.Purchase;

/// <summary>A product as the store that bills it reports it.</summary>
public sealed record ProductInfo(
    string Id, string LocalizedTitle, string LocalizedDescription, string LocalizedPrice, string Currency, double Price);
