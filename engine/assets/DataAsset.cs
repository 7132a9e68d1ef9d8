using Korvane.Engine.Compiling;

namespace Korvane.Engine;

/// <summary>Values that stand in a layout file by themselves. Every use gets its own instance, so nothing is left over from the last.</summary>
public abstract class DataAsset
{
    internal Recipe? Recipe { get; set; }
}
