namespace Korvane.Town.Gvg;

/// <summary>Tells the map that a screen has closed because this square changed hands.</summary>
public sealed class PopAutoCloseProperties : Properties
{
    public int UpdateOwnerSiteId { get; set; }
}
