namespace Korvane.Network.Apis;

public partial class WorldGroupRankingPlayerRanking : IOtherPlayerProfile
{
    public string PlayerName => player_name;
    public int EmblemId => emblem_id;

    // The score is a power or a rank, by the kind of ranking.
    public long TotalPower => score;
    public int Rank => (int)score;

    public GameMode GameMode => GameMode.stage;
    public SubUnitAvatarData? SubUnitAvatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
    public bool IsAwakened => token_id > 0;
    public bool IsLiteAwakened => is_lite_awakened;
}
