namespace Korvane.Network.Apis;

public sealed partial class GuildGuildGift : OtherPlayerRecord
{
    public int gift_id;
    public string guild_gift_expire_at = "";
    public string name = "";
    public int receive_gift_id;
}
