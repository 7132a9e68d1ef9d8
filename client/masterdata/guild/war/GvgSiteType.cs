/*
 * A new size also needs a case in GvgSiteData.ToIconPath.
 */
namespace MasterData;

public enum GvgSiteType
{
    Small = 1,
    Medium = 2,
    Large = 3,
}
