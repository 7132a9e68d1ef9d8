namespace Korvane.Network.Apis;

public sealed partial class GuildReceiveGuildGift
{
    public int count;
    public int guild_gift_id;
}
