namespace MasterData;

/// <summary>One page of an illustrated sequence of tips.</summary>
public interface ITipsPage
{
    string ResourcePath { get; }

    /// <summary>The path names a raw file, not an asset in a bundle.</summary>
    bool IsRawAssets { get; }
}
