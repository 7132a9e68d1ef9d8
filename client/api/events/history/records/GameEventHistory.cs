namespace Korvane.Network.Apis;

public sealed partial class GameEventHistory
{
    public int battle_score;
    public string battled_at = "";
    public int challenge_level;
    public bool is_battle_win;
    public int quest_id;
    public int room_id;
}
