namespace Korvane.Network.Apis;

public sealed partial class GuildGuildMember : OtherPlayerRecord
{
    public int id;
    public string name = "";
    public int rank;
    public int role;
}
