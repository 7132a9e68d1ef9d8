/*
 * Keeps a fragment figure and an ever-opened flag per sub-unit id.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitPlayerSubUnitFragment
{
    public int fragment;
    public bool is_ever_opened;
    public int sub_unit_id;
}
