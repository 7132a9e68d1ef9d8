/*
 * Gives one enemy unit's health and sp, keyed by unit id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventEnemyState
{
    public int hp;
    public int sp;
    public int unit_id;
}
