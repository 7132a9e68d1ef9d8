namespace Pellox.Development;

/// <summary>A line of the gallery's contents.</summary>
public sealed class GalleryEntry : Component
{
    public Template page = null!;
}
