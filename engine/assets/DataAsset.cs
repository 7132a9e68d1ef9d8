using Korvane.Engine.Compiling;

namespace Korvane.Engine;

/// <summary>Values that stand in a layout file by themselves. Every use gets its own instance, which it may change.</summary>
public abstract class DataAsset
{
    internal Recipe? Recipe { get; set; }
}
