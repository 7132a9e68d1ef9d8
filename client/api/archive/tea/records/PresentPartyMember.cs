/*
 * Holds a member id and the point that UpdatePoint overwrites.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentPartyMember
{
    public int member_id;
    public int point;
}
