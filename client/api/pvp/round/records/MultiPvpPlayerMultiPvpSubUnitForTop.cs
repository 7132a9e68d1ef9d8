/*
 * Wraps a sub unit with its site id and remaining useable count.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpPlayerMultiPvpSubUnitForTop
{
    public MultiPvpPlayerMultiPvpSubUnit player_sub_unit = new();
    public int site_id;
    public int useable_count;
}
