/*
 * Describes one state entity by ids, with an effective number or an infinite flag.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleStateEntity
{
    public int effective_number;
    public bool is_infinite;
    public int state_entity_id;
    public int uuid;
}
