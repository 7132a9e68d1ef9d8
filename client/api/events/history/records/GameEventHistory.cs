/*
 * One past battle, with its date and outcome inherited from PastEventBattle.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventHistory : PastEventBattle
{
    public int battle_score;
    public int challenge_level;
    public int quest_id;
    public int room_id;
}
