namespace Pellox.Common;

public sealed class GraphicsSettingsAsset : DataAsset
{
    public const string Path = "Built-in/Graphics/GraphicsSettings";

    public List<GraphicsProfile> profiles = [];
}

/// <summary>What an effect level means: the share of all particles, and of the glimmers of a living place, that it keeps.</summary>
public sealed class GraphicsProfile
{
    public GraphicsLevel Level { get; set; }
    public float Particles { get; set; } = 1;
    public float Glimmers { get; set; } = 1;
}
