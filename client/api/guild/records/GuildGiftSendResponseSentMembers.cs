namespace Korvane.Network.Apis;

public sealed partial class GuildGiftSendResponseSentMembers
{
    public string player_id = "";
    public int world_id;
}
