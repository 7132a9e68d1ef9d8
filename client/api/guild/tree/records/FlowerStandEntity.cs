namespace Korvane.Network.Apis;

public sealed partial class FlowerStandEntity
{
    public long exp;
    public int flower_stand_id;
    public bool is_level_up;
    public bool is_locked;
}
