/*
 * Holds an encore unit's raw state; its other partial derives IsDead and master data from it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventUnit
{
    public int avatar_id;
    public int breakthrough;
    public int hp;
    public int max_hp;
    public int max_sp;
    public int sp;
    public int total_battle_point;
    public int unit_id;
    public int uuid;
}
