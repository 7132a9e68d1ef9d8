namespace Korvane.Network.Apis;

public sealed partial class GvgOccupiedSiteCounter
{
    public int big;
    public int dome;
    public int normal;
}
