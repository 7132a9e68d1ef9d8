/*
 * Describes a link unit; IsAwakened tests token_id for being above zero.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitLinkSkillUnit
{
    public int avatar_id;
    public bool is_lite_awakened;
    public int talent_type;
    public long token_id;
}
